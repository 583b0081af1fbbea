import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Badge } from '@/ui/cards/Badge';
import { Accordion } from '@/ui/lists/Accordion';
import { TextRegular } from '@/ui/text/texts';

const STEPS = ['choose', 'buy', 'show'] as const;

/** Opens to tell how a coupon is bought and used. */
export function HowToUseBox() {
  return (
    <Accordion
      title={t('couponTypes:HowToUseBox')}
      testID="howToUse"
      onToggle={(isOpen) => isOpen && sendAnalyticsEvent(analyticsEvents.HOW_IT_WORKS_COUPONS)}
      style={styles.box}
      contentStyle={styles.steps}
    >
      {STEPS.map((step, index) => (
        <View key={step} style={styles.step}>
          <Badge tone="accent" label={String(index + 1)} />
          <TextRegular color={theme.text} style={styles.text}>
            {t(`couponTypes:HowToUseBoxDetails.${step}`)}
          </TextRegular>
        </View>
      ))}
    </Accordion>
  );
}

const styles = StyleSheet.create({
  box: { margin: 12, marginBottom: 10, borderRadius: theme.radius.card, backgroundColor: theme.tint },
  steps: { gap: 10 },
  step: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, lineHeight: 22 },
});
