/*
 * Offers a list of organisations, narrows it by a search and moves the user to the one pressed.
 * The entries come from the options or else from the server. A move that succeeds ends in a
 * restart of the app, and a trainer's choice first stores the company's name and reports the
 * event.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { setCompanyName } from '@/core/actions/slices/trainerDetail';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { deliverAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { unlessMade } from '@/core/user/unlessMade';
import { isFoundIn } from '@/core/validation/tidyText';
import { stayHere } from '@/navigation/stayHere';
import { device } from '@/platform/device';
import { restartApp } from '@/platform/restart';
import type { RootStore } from '@/shell/RootStore';
import type { SegmentEntry } from './contract';

interface Options {
  /** The CORVENA_ORG edition's screen, as against the choice of a trainer's company. */
  isCorvenaOrg?: boolean;
  companies?: SegmentEntry[];
}

const getSegmentsList = async () => extraOf(await httpCall('screens/changeSegment/getData')).segments;

/** The organisations on offer, and the move to one of them. */
export class StoreChangeSegment {
  searchString = '';
  /** The entry last pressed. */
  chosen: SegmentEntry | undefined = undefined;

  /**
   * An empty `companies` still counts as given, since `??` passes over only null and undefined;
   * the server is not asked then.
   */
  readonly load = new Load('StoreChangeSegment-getScreenData', async () => this.options.companies ?? getSegmentsList());

  readonly choose = new OneAtATime(
    'StoreChangeSegment-setSegmentInDb',
    (entry: SegmentEntry) => stayHere(() => this.setSegmentInDb(entry)),
    (error) => showFailureToast(error, 'changeSegment:failed', 'Common:failed.noAnswer'),
  );

  constructor(
    readonly rootStore: RootStore,
    readonly options: Options,
  ) {
    // `chosen` is kept by reference because the list compares it with its entries by identity. A
    // deep observable would turn a plain entry into another object, and no row would show as busy.
    makeAutoObservable(this, { rootStore: false, options: false, chosen: observableRef }, { autoBind: true });
  }

  /** The entries that fit the search. Those without a name are left out, as nobody could choose them. */
  get filteredList(): SegmentEntry[] | undefined {
    // Stays undefined while there is no data, which is not the same as an empty list, where
    // nothing fits. `String` is there for names that arrive as numbers: 365 is searched as "365".
    return this.load.data?.filter(({ name }) => name !== undefined && isFoundIn(String(name), this.searchString));
  }

  onMount() {
    return this.load.run();
  }

  setSearchString(text: string) {
    this.searchString = text;
  }

  clearFilter() {
    this.searchString = '';
  }

  private async setSegmentInDb(entry: SegmentEntry) {
    // Set before the call, so the pressed row can show that it is busy.
    this.chosen = entry;
    const { isCorvenaOrg } = this.options;
    // An entry without an id means belonging to none, and is sent as null.
    const segmentId = entry.segment_id ?? null;
    const change = httpCall('screens/changeSegment/changeSegment', {
      segmentId,
      uniqueId: device.getUniqueId(),
      isCorvenaOrg,
    }).then(throwIfRefused);
    // A rejection here skips everything below, so a failed move neither stores a name nor restarts
    // the app.
    await unlessMade(change, () => isSameId(this.rootStore.userInfoStore.segmentId, segmentId));

    if (!isCorvenaOrg) {
      this.rootStore.reduxStore.dispatch(setCompanyName(entry.name ?? null));
      // Awaited because the restart that follows could cut off a call still on its way.
      await deliverAnalyticsEvent(analyticsEvents.EVENT_COMPANY_CHOSEN, { segmentId });
    }
    restartApp();
  }
}

export const [ChangeSegmentStoreProvider, useChangeSegmentStore] = createStoreContext(
  (rootStore, options: Options) => new StoreChangeSegment(rootStore, options),
);
