/*
 * Draws the BMI ranges as coloured bands side by side, with a caret above them that slides to the
 * user's value. Band widths and the caret's place are both shares of the same scale, so the caret
 * points at the right band only as long as the bands in BMI_BANDS join without gaps and span
 * BMI_SCALE from end to end.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { t } from '@/core/i18n/t';
import { clamp } from '@/core/math';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { useGlidingValue } from '@/ui/progress/useGlidingValue';
import { createText } from '@/ui/text/createText';
import { BMI_BANDS, BMI_SCALE, getBmiBand } from './bmiBands';

const SLIDE_MS = 3000;
const MARK_SIZE = 26;

const Label = createText({ fontFamily: theme.fonts.regular, fontSize: 10, color: theme.text, textAlign: 'center' });

/**
 * The spoken text is built from bmi, the caret's place from markedBmi. Left out, the latter
 * follows bmi; an explicit null hides the caret.
 */
interface Props {
  bmi: number | null | undefined;
  /** Where the mark stands, if not at the BMI itself. */
  markedBmi?: number | null;
}

/** The four ranges of the BMI, with a mark that slides to the user's. */
export function BmiScale({ bmi, markedBmi = bmi }: Props) {
  // The whole scale is read out as one image. Null, 0 and NaN are all falsy and give the empty
  // text.
  const spoken = bmi ? t('bmi:scale.spoken', { bmi, band: t(getBmiBand(bmi).labelKey) }) : t('bmi:scale.empty');
  return (
    <View accessible role="img" aria-label={spoken} testID="bmiScale" style={styles.scale}>
      {!!markedBmi && <Mark key={markedBmi} bmi={markedBmi} />}
      <View style={styles.bands}>
        {BMI_BANDS.map(({ from, to, color, labelKey }, index) => (
          <View key={from} style={{ flex: to - from }}>
            <View style={[styles.band, { backgroundColor: color }]} />
            <Label numberOfLines={2}>{t(labelKey)}</Label>
            {index > 0 && <Label style={styles.limit}>{from}</Label>}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The caller keys this by its value, so a changed BMI mounts a new mark, which makes its own
 * slide.
 */
function Mark({ bmi }: { bmi: number }) {
  // A BMI midway between min and max gives 0.5. Values beyond the scale are held at 0 or 1, so the
  // caret stays at the end of the track.
  const share = clamp((bmi - BMI_SCALE.min) / (BMI_SCALE.max - BMI_SCALE.min), 0, 1);
  const shown = useGlidingValue(share, SLIDE_MS);
  // A growing spacer moves the mark, so that it mirrors with the row.
  const before = useAnimatedStyle(() => ({ width: `${shown.get() * 100}%` }));
  return (
    <View style={styles.track}>
      <Animated.View style={before} />
      <View testID="bmiMark" style={styles.mark}>
        <Icon name="caret-down" size={MARK_SIZE} />
      </View>
    </View>
  );
}

/**
 * The caret's margins of -13 on both sides cancel its width of 26, so it takes no room in the row
 * and its centre sits where the spacer ends. A limit is 40 wide and starts 20 before its band,
 * which centres the number on the border between two bands.
 */
const styles = StyleSheet.create({
  scale: { alignSelf: 'stretch' },
  track: { flexDirection: 'row', marginBottom: -4 },
  mark: { width: MARK_SIZE, marginHorizontal: -MARK_SIZE / 2 },
  bands: { flexDirection: 'row' },
  band: { height: 16, marginHorizontal: 1, marginBottom: 20, borderRadius: 8 },
  limit: { position: 'absolute', top: 18, start: -20, width: 40, color: theme.textMuted },
});
