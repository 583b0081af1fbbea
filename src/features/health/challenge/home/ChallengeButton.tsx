/*
 * The one button of the home's challenge card, with two roles chosen by the status. While the
 * challenge is pending it joins through the store; otherwise it opens the progress screen and
 * reports that press. The card mounts it only for a pending or running challenge, so "not pending"
 * means running here.
 */
import { observer } from 'mobx-react-lite';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { useHomeMerovaStore } from '../../store/HomeMerovaStore';
import { challengeStatuses } from '../records';

/** Joins the offered challenge, or opens the progress of the running one. */
export const ChallengeButton = observer(function ChallengeButton() {
  const store = useHomeMerovaStore();
  // The wrapper's isRunning drives the button's loading state, so the store's method is run
  // through it and not called directly.
  const join = useOneAtATime('joinChallenge', store.joinChallenge);
  const { challenge, challengeId, challengeTypeId, challengeDefinition } = store;
  const isPending = store.challengeStatus === challengeStatuses.PENDING;

  function joinOffered() {
    // Without both IDs there is nothing to join, so the press does nothing; an ID of 0 counts as
    // missing too.
    if (!challengeId || !challengeTypeId) return;
    // The definition within the challenge goes before the store's own. The empty object at the end
    // lets the destructuring work when neither is there, and period and unit are then sent as
    // undefined.
    const { period, unitOfTime } = challenge?.extra?.challengeDefinition ?? challengeDefinition ?? {};
    void join.run({ challengeId, challengeTypeId, period, unitOfTime });
  }

  function showProgress() {
    navigate(routes.CHALLENGE_MEROVA, { challengeId, challengeTypeId });
    sendAnalyticsEvent(analyticsEvents.CHALLENGE_SHOW_PROGRESS_CLICK, { userId: store.rootStore.userInfoStore.userId });
  }

  return (
    <PendrixButton
      testID="challengeButton"
      isFinal={isPending}
      text={t(isPending ? 'MerovaChallengeItem:button.text1' : 'MerovaChallengeItem:button.text2')}
      isLoading={join.isRunning}
      onPress={isPending ? joinOffered : showProgress}
    />
  );
});
