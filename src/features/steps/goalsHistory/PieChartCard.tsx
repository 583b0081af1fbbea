import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatCoins, formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_DARK_BLUE_2, LIGHT_GREEN_10, TEXT_LIGHT_BLACK, YELLOW_SUN } from '@/editions/colors';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { Card } from '@/ui/cards/Card';
import { PieChart } from '@/ui/charts/PieChart';
import { CommonImage } from '@/ui/images/CommonImage';
import { directionStyles } from '@/ui/text/direction';
import { TextMed, TitleBig, TitleSmall } from '@/ui/text/texts';
import { useHistoryGoalsHalvrenStore } from './StoreHistoryGoalsHalvren';

const PIE_SIZE = 115;
/** Up to this share the slice is too thin to hold its label. */
const PERCENT_WITH_OUTER_LABEL = 15;

/** This month: the days at the goal, their coins, and their share of the month. */
export const PieChartCard = observer(function PieChartCard() {
  const { stepsPerDay } = useRootStore().sharedHome;
  const { numDays, coinsEarned, percentage } = useHistoryGoalsHalvrenStore();
  if (numDays === undefined) return null;
  const coins = formatCoins(coinsEarned);
  return (
    <Card testID="goalsPieCard" style={styles.card}>
      <TitleBig isCentered role="heading" color={HALVREN_DARK_BLUE_2}>
        {t('HalvrenHistory:pieChart.title')}
      </TitleBig>
      {!!stepsPerDay && (
        <TextMed isCentered color={HALVREN_DARK_BLUE_2}>
          {t('HalvrenHistory:guideline.goal', { goal: formatWithCommas(stepsPerDay) })}
        </TextMed>
      )}
      <View style={styles.content}>
        <View>
          <TitleBig fontSize={24} color={LIGHT_GREEN_10}>
            {t('HalvrenHistory:pieChart.days', { numDays })}
          </TitleBig>
          <TextMed color={TEXT_LIGHT_BLACK}>{t('HalvrenHistory:pieChart.days.subtext')}</TextMed>
          <View style={styles.coins}>
            <CommonImage source={halvrenImages.halvrenCoin} width={24} height={24} />
            <TitleBig fontSize={24} color={YELLOW_SUN} style={directionStyles.ltr}>
              {coinsEarned > 0 ? `+${coins}` : '0'}
            </TitleBig>
          </View>
          <TextMed color={TEXT_LIGHT_BLACK}>{t('HalvrenHistory:pieChart.bonus', { count: coins })}</TextMed>
        </View>
        <Chart percentage={percentage} />
      </View>
    </Card>
  );
});

function Chart({ percentage }: { percentage: number }) {
  const label = `${percentage}%`;
  const isLabelInside = percentage > PERCENT_WITH_OUTER_LABEL;
  const slices = [
    { value: percentage, color: LIGHT_GREEN_10, label: isLabelInside ? label : undefined },
    { value: 100 - percentage, color: 'transparent' },
  ];
  return (
    <View style={styles.chart}>
      {!isLabelInside && <TitleSmall color={HALVREN_DARK_BLUE_2}>{label}</TitleSmall>}
      <View style={styles.ring}>
        <PieChart slices={slices} size={PIE_SIZE} accessibilityLabel={label} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, paddingVertical: 20 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around', marginTop: 16 },
  coins: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 11 },
  chart: { alignItems: 'center', gap: 2 },
  ring: { borderWidth: 1, borderColor: HALVREN_DARK_BLUE_2, borderRadius: PIE_SIZE },
});
