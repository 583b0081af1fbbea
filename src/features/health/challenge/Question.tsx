import { StyleSheet } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';

/** Opens the help page of the challenges. */
export function Question({ from }: { from: 'feed' | 'challengeScreen' }) {
  const { userInfoStore } = useRootStore();

  function openHelp() {
    navigate(routes.HELP_MEROVA_DREMWELL);
    sendAnalyticsEvent(analyticsEvents.CHALLENGE_QUESTIONMARK_CLICK, { from, userId: userInfoStore.userId });
  }

  return (
    <PlatformTouchable
      aria-label={t('MerovaChallenge:help')}
      testID={`challengeHelp-${from}`}
      hitSlop={4}
      onPress={openHelp}
      style={styles.circle}
    >
      <Icon name="help" size={22} color={theme.text} />
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: theme.border,
    backgroundColor: theme.surface,
  },
});
