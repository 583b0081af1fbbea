/*
 * Loads one public event when its screen mounts and keeps the outcome in a Load for the page to
 * read. The id is set once, in the constructor, so showing another event takes another store.
 */
import { httpCall } from '@/core/server/httpCall';
import { RefusalError } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';

export class PublicEventInfoStore {
  /**
   * The id is read when the load runs, by which time the constructor has set it.
   */
  readonly load = new Load('getScreenData publicEventInfo', async () => {
    const { publicEvent } = await httpCall('getPublicEvent', { publicEventId: this.publicEventId });
    // The event of an old notification may be gone.
    if (!publicEvent) throw new RefusalError(undefined);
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
