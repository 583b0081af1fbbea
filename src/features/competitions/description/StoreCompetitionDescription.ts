/*
 * Loads the description of one competition and posts a mark that the user has seen it. The load
 * runs on mount, and the callback handed to it sends the mark unless the subject carries
 * `isFromBeforeCompetition`. Opening the competition sends the mark too, so both paths go through
 * one method and share one pending request. Analytics go out first, then the mark, then the
 * navigation.
 */
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { extraWithoutSuccess, throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { analyticsOrigins } from '@/features/coupons/catalogue/analyticsOrigins';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';

interface Subject {
  competitionId: number;
  isFromBeforeCompetition?: true;
}

/** What a competition is about. Its own screen also tells the server that the user has read it. */
export class StoreCompetitionDescription {
  /**
   * Kept while the request is pending and after it succeeds, so later calls reuse its result. A
   * failure clears it, and the next call then sends a new request.
   */
  private marking: Promise<boolean> | undefined = undefined;

  readonly load = new Load(
    'StoreCompetitionDescription-competitionDescription-getDescriptionData',
    () => httpCall('screens/competition/competitionDescription', this.subject).then(extraWithoutSuccess),
    () => {
      // The promise can be dropped because a failed request ends as false in the method's own
      // catch. When the flag is set, the mark waits until `openCompetition` runs.
      if (!this.subject.isFromBeforeCompetition) void this.setIsSeenCompetitonDescriptionScreen();
    },
  );

  readonly openCompetition = new OneAtATime(
    'StoreCompetitionDescription-openCompetition',
    (isFromNotification?: boolean) => this.goToCompetition(isFromNotification),
  );

  constructor(
    readonly rootStore: RootStore,
    private readonly subject: Subject,
  ) {}

  onMount() {
    return this.load.run();
  }

  private async goToCompetition(isFromNotification?: boolean) {
    const { segmentId } = this.rootStore.userInfoStore;
    sendAnalyticsEvent(analyticsEvents.NAV_TO_COMPETITIONS, {
      segmentId,
      origin: analyticsOrigins.COMPETITION_DESCRIPTION,
    });
    // Taken before the await below and asked after it: the user may have moved on while the mark
    // was pending, and then no navigation happens.
    const isStillHere = rememberScreen();
    // Started in both cases, but awaited only after a notification. Otherwise `||` stops at its
    // left side and the navigation does not wait for the answer.
    const marking = this.setIsSeenCompetitonDescriptionScreen();
    // After a notification the competition asks for the mark, and would send the user back here without it: so it is
    // not asked where the mark has failed.
    const isMarked = !isFromNotification || (await marking);
    const { competitionId } = this.subject;
    // With `isFromNotification` true and a mark that came back false, the parameter is sent as
    // undefined; with a mark of true it stays true.
    if (isStillHere())
      navigate(routes.COMPETITIONS, { competitionId, isFromNotification: isMarked ? isFromNotification : undefined });
  }

  private setIsSeenCompetitonDescriptionScreen(): Promise<boolean> {
    // `??=` makes the call only when no promise is held. The handlers run later than this
    // assignment, so the reset in the catch is not overwritten by it.
    this.marking ??= httpCall('screens/competitions/setIsSeenDescription', {
      competitionId: this.subject.competitionId,
    })
      .then((answer) => {
        // A throw here lands in the catch below, so a refused answer is logged, clears `marking`
        // and yields false just as a failed call does.
        throwIfRefused(answer);
        return true;
      })
      .catch((error: unknown) => {
        this.marking = undefined;
        logException(error, 'StoreCompetitions-setIsSeenCompetitonDescriptionScreen');
        return false;
      });
    return this.marking;
  }
}

export const [CompetitionStoreDescriptionProvider, useCompetitionStoreDescription] = createStoreContext(
  (rootStore, { competitionId, isFromBeforeCompetition }: Subject) =>
    new StoreCompetitionDescription(rootStore, { competitionId, isFromBeforeCompetition }),
);
