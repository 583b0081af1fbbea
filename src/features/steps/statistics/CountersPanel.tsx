/*
 * Shows the counters of a period as a grid of small figures on a gradient. `getMetrics` turns the
 * counters, the segment and the locale into a list of numbers, labels and pictures, and each entry
 * becomes one cell. Nothing is calculated here, and undefined counters are handed on as they are.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { Gradient } from '@/ui/layout/Gradient';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import type { Counters } from './contract';
import { getMetrics, type Metric } from './metrics';

/**
 * With the disc's padding of 9 on each side this makes 46 across, so the radius of 24 rounds the
 * disc into a full circle.
 */
const PICTURE_SIZE = 28;

/** What the steps of a period add up to, in two lines of three. */
export const CountersPanel = observer(function CountersPanel({ counters }: { counters: Counters | undefined }) {
  const { segmentId, localeInfo } = useRootStore().userInfoStore;
  // The label is also the React key, so two metrics in one list must not share a label.
  return (
    <Gradient colorFrom={theme.gradient[0]} colorTo={theme.gradient[1]} testID="countersPanel" style={styles.panel}>
      {getMetrics(counters, segmentId, localeInfo).map((metric) => (
        <InfographicElement key={metric.label} {...metric} />
      ))}
    </Gradient>
  );
});

/**
 * A metric without an image of its own gets the coin. Its number is shrunk to stay on one line.
 */
function InfographicElement({ number, label, image }: Metric) {
  return (
    <View accessible style={styles.cell}>
      <View style={styles.disc}>
        {image ? (
          <CommonImage source={image} width={PICTURE_SIZE} height={PICTURE_SIZE} />
        ) : (
          <CoinImage size={PICTURE_SIZE} />
        )}
      </View>
      <TitleBig isCentered numberOfLines={1} adjustsFontSizeToFit color={theme.onAccent}>
        {number}
      </TitleBig>
      <TextRegular isCentered fontSize={13} color={theme.onAccent}>
        {label}
      </TextRegular>
    </View>
  );
}

/**
 * Three cells of 33.3% fill 99.9% of the row, so the fourth wraps. A wider cell or a column gap
 * would leave only two in a line.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 20,
    paddingVertical: 20,
    paddingHorizontal: 6,
    borderRadius: theme.radius.card,
  },
  cell: { width: '33.3%', alignItems: 'center', paddingHorizontal: 6 },
  disc: { marginBottom: 8, padding: 9, borderRadius: 24, backgroundColor: theme.surface },
});
