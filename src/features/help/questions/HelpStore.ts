import { makeAutoObservable } from 'mobx';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';

/** The phone number and gift-code amounts of Merova's answers. The questions never wait for them. */
class HelpStore {
  readonly load = new Load('getScreenData helpStore', (segmentId: number) => httpCall('screens/help', { segmentId }));

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  onMount() {
    const { segmentId } = this.rootStore.userInfoStore;
    if (segmentId === MEROVA_SEGMENT_ID) void this.load.run(segmentId);
  }

  catchUp() {
    if (this.load.isOutdated()) this.load.retry();
  }
}

export const [HelpStoreProvider, useHelpStore] = createStoreContext((rootStore) => new HelpStore(rootStore));
