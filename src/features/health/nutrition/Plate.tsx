import bread from 'fluentui-emoji/icons/flat/bread.svg';
import broccoli from 'fluentui-emoji/icons/flat/broccoli.svg';
import forkAndKnife from 'fluentui-emoji/icons/flat/fork-and-knife.svg';
import poultryLeg from 'fluentui-emoji/icons/flat/poultry-leg.svg';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { PieChart } from '@/ui/charts/PieChart';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextMedMerova } from '@/ui/text/texts';
import type { Meal } from '../records';
import { countPortions } from './meals';
import { CHART_ORDER, getPortionName, portionColors } from './portions';

interface Props {
  meal: Meal | undefined;
  size?: number;
  accessibilityLabel: string;
}

/** A meal's portions as a pie on a plate. */
export function Plate({ meal, size = scale(132), accessibilityLabel }: Props) {
  return (
    <View style={[styles.plate, { width: size, height: size, borderRadius: size / 2, borderWidth: size / 14 }]}>
      {meal && countPortions(meal) > 0 ? (
        <PieChart
          slices={CHART_ORDER.map((kind) => ({ value: meal[kind], color: portionColors[kind] }))}
          size={size * 0.8}
          accessibilityLabel={accessibilityLabel}
        />
      ) : (
        <CommonImage source={forkAndKnife} width={size * 0.4} height={size * 0.4} />
      )}
    </View>
  );
}

const BALANCED_MEAL: Meal = { proteins: 25, vegetables: 50, carbs: 25, fruits: 0 };

const LEGEND = [
  { kind: 'vegetables', picture: broccoli },
  { kind: 'proteins', picture: poultryLeg },
  { kind: 'carbs', picture: bread },
] as const;

/** The plate to aim for. */
export function BalancePlate({ size }: { size: number }) {
  const title = t('HomeMerova:nutritionCard.balancePlate');
  return (
    <View style={styles.balance}>
      <Plate meal={BALANCED_MEAL} size={size} accessibilityLabel={title} />
      <View style={styles.legend}>
        <TextMedMerova fontSize={13} style={styles.title}>
          {title}
        </TextMedMerova>
        {LEGEND.map(({ kind, picture }) => (
          <View key={kind} style={styles.entry}>
            <View style={[styles.swatch, { borderColor: portionColors[kind] }]}>
              <CommonImage source={picture} width={15} height={15} />
            </View>
            <TextMedMerova fontSize={12}>{`${BALANCED_MEAL[kind]}% ${getPortionName(kind)}`}</TextMedMerova>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plate: {
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: theme.surface,
    backgroundColor: theme.background,
    boxShadow: '0 1px 8px rgba(18, 54, 89, 0.22)',
  },
  balance: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 12,
    borderRadius: 16,
    backgroundColor: theme.background,
  },
  legend: { flexShrink: 1, gap: 4 },
  title: { fontFamily: theme.fonts.bold },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  swatch: { padding: 2, borderWidth: 2.5, borderRadius: 14, backgroundColor: theme.surface },
});
