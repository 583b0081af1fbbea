import { observer } from 'mobx-react-lite';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getIsWeekPassed } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { navigateToHelp } from '@/navigation/shortcuts';
import { TopBarIcon } from './TopBarIcon';

function openHelp() {
  navigateToHelp();
  sendAnalyticsEvent(analyticsEvents.EVENT_GO_TO_HELP);
}

/** A top bar's question mark. It opens the help screen unless given another action. */
export function QuestionsIcon({ onPress = openHelp }: { onPress?: () => unknown }) {
  return <TopBarIcon iconName="help-circle" accessibilityLabel={t('Home:helpHeaderButton.alt')} onPress={onPress} />;
}

/** The home's share button during the first week after the install, and its help button from then on. */
export const HelpIcon = observer(function HelpIcon({ onSharePress }: { onSharePress?: () => unknown }) {
  const { firstInstallTime } = useRootStore().userInfoStore;
  if (!onSharePress || !firstInstallTime || getIsWeekPassed(firstInstallTime)) return <QuestionsIcon />;
  return (
    <TopBarIcon iconName="share-social" accessibilityLabel={t('Home:shareHeaderButton.alt')} onPress={onSharePress} />
  );
});
