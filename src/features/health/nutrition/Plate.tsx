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
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMedMerova } from '@/ui/text/texts';
import type { Meal } from '../records';
import { countPortions } from './meals';
import { CHART_ORDER, getPortionName, portionColors } from './portions';

interface Props {
  meal: Meal | undefined;
  size?: number;
  accessibilityLabel: string;
}

/** The plate's picture has the cutlery beside it, so it is wider than the pie. */
const PLATE_PER_PIE = 0.79 / 0.56;

/** A meal's portions as a pie on a plate. */
export function Plate({ meal, size = scale(132), accessibilityLabel }: Props) {
  const pieSize = size * 0.8;
  return (
    <View style={[styles.place, { width: size, height: size }]}>
      <ServedPicture
        name="mealPlate"
        width={pieSize * PLATE_PER_PIE}
        standIn={<EmptyPlate size={size} />}
        style={styles.ground}
      />
      {meal && countPortions(meal) > 0 ? (
        <PieChart
          slices={CHART_ORDER.map((kind) => ({ value: meal[kind], color: portionColors[kind] }))}
          size={pieSize}
          accessibilityLabel={accessibilityLabel}
        />
      ) : (
        <CommonImage source={forkAndKnife} width={size * 0.4} height={size * 0.4} />
      )}
    </View>
  );
}

const EmptyPlate = ({ size }: { size: number }) => (
  <View style={[styles.plate, { width: size, height: size, borderRadius: size / 2, borderWidth: size / 14 }]} />
);

const FOODS = [
  { kind: 'vegetables', picture: broccoli },
  { kind: 'proteins', picture: poultryLeg },
  { kind: 'carbs', picture: bread },
] as const;

/** The plate to aim for. The operator's picture names its shares; ours gives no advice of its own. */
export function BalancePlate({ width }: { width: number }) {
  const title = t('HomeMerova:nutritionCard.balancePlate');
  const plateSize = width * 0.42;
  return (
    <ServedPicture
      name="balancedPlate"
      width={width}
      standIn={null}
      accessibilityLabel={title}
      testID="balancedPlate"
      style={styles.balance}
    >
      <TextMedMerova fontSize={15} style={styles.title}>
        {title}
      </TextMedMerova>
      <View style={styles.row}>
        <View style={styles.place}>
          <EmptyPlate size={plateSize} />
          <View style={styles.foods}>
            {FOODS.map(({ kind, picture }) => (
              <CommonImage key={kind} source={picture} width={plateSize * 0.32} height={plateSize * 0.32} />
            ))}
          </View>
        </View>
        <View style={styles.legend}>
          {FOODS.map(({ kind }) => (
            <View key={kind} style={styles.entry}>
              <View style={[styles.swatch, { backgroundColor: portionColors[kind] }]} />
              <TextMedMerova fontSize={13}>{getPortionName(kind)}</TextMedMerova>
            </View>
          ))}
        </View>
      </View>
    </ServedPicture>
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
  place: { alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute' },
  foods: { position: 'absolute', width: '70%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  balance: { gap: 10, borderRadius: 16, backgroundColor: theme.background },
  title: { fontFamily: theme.fonts.bold },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  legend: { gap: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  swatch: { width: 12, height: 12, borderRadius: 6 },
});
