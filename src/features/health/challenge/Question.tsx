/*
 * A round help button that leads to the challenges' help page and reports the press. Its one prop
 * names the place it stands in, which goes into both the analytics event and the test ID, so the
 * two placements can be told apart.
 */
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { RoundButton } from '../cards/RoundButton';

/** Opens the help page of the challenges. */
export function Question({ from }: { from: 'feed' | 'challengeScreen' }) {
  const { userInfoStore } = useRootStore();

  // The user's ID is read at the press and not at render, so the event carries the one that is
  // current then.
  function openHelp() {
    navigate(routes.HELP_MEROVA_DREMWELL);
    sendAnalyticsEvent(analyticsEvents.CHALLENGE_QUESTIONMARK_CLICK, { from, userId: userInfoStore.userId });
  }

  return (
    <RoundButton
      icon="help"
      served="challengeQuestionMark"
      aria-label={t('MerovaChallenge:help')}
      testID={`challengeHelp-${from}`}
      onPress={openHelp}
    />
  );
}
