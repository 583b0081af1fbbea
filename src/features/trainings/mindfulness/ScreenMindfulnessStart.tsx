/*
 * Introduces the mindfulness area and leads on to the list of sessions. It keeps no state and
 * loads nothing of its own; the shared page does the layout.
 */
import meditator from 'fluentui-emoji/icons/flat/person-in-lotus-position-default.svg';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { VerticalSpace } from '@/ui/layout/VerticalSpace';
import { Description, MindfulnessPage, OkButton, TitleText } from './MindfulnessPage';
import { spacing } from './spacing';

/**
 * The user id is read from the root store at the press, not at render, so the event carries the id
 * current at that moment.
 */
function enter() {
  navigate(routes.MINDFULNESS_SESSIONS_LIST);
  sendAnalyticsEvent('mindfullness_internal_enter_click', { userId: getRootStore().userInfoStore.userId });
}

export function ScreenMindfulnessStart() {
  // Taken by position, top to bottom; reordering spacing.start would swap the gaps.
  const [underTitle, underDescription, underButton] = spacing.start;
  return (
    <MindfulnessPage picture={meditator}>
      <TitleText role="heading" testID="mindfullnessTitle">
        {t('Mindfulness:startScreen.title')}
      </TitleText>
      <VerticalSpace height={underTitle} />
      <Description>{t('Mindfulness:startScreen.description')}</Description>
      <VerticalSpace height={underDescription} />
      <OkButton text={t('Mindfulness:startScreen.button')} onPress={enter} />
      <VerticalSpace height={underButton} />
    </MindfulnessPage>
  );
}
