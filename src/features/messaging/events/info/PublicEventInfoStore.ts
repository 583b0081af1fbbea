import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';

export class PublicEventInfoStore {
  readonly load = new Load('getScreenData publicEventInfo', async () => {
    const { publicEvent } = await httpCall('getPublicEvent', { publicEventId: this.publicEventId });
    if (!publicEvent) throw new Error('The answer has no event');
    return publicEvent;
  });

  constructor(private readonly publicEventId: number) {}

  onMount() {
    void this.load.run();
  }
}

export const [PublicEventInfoStoreProvider, usePublicEventInfoStore] = createStoreContext(
  (_rootStore, { publicEventId }: { publicEventId: number }) => new PublicEventInfoStore(publicEventId),
);
