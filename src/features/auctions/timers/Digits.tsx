import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { FONT_RUBIK_MED, FONT_RUBIK_REGULAR } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { createText } from '@/ui/text/createText';
import type { TimeField } from '@/ui/timers/timeUnits';
import { getUnitWord } from './period';

const LOOKS = {
  big: { width: 30, height: 35, fontSize: 24, fontFamily: FONT_RUBIK_MED, colonWidth: 14 },
  small: { width: 16, height: 25, fontSize: 17, fontFamily: FONT_RUBIK_MED, colonWidth: 7 },
  beforeCompetition: { width: 24, height: 35, fontSize: 21, fontFamily: FONT_RUBIK_MED, colonWidth: 16 },
  olderPage: { width: 32, height: 38, fontSize: 26, fontFamily: FONT_RUBIK_REGULAR, colonWidth: 14 },
};

interface Props {
  fields: TimeField[];
  look: keyof typeof LOOKS;
  /** Writes each field's unit under it. */
  withMeasures?: boolean;
  style?: StyleProp<ViewStyle>;
}

const Figure = createText({ fontSize: 20, isUnscaled: true, textAlign: 'center', color: theme.text });
const Measure = createText({
  fontFamily: theme.fonts.regular,
  fontSize: 12,
  isUnscaled: true,
  textAlign: 'center',
  color: theme.textMuted,
});

/** A time as one tile per digit, with the largest unit on the left in every language. */
export function Digits({ fields, look, withMeasures, style }: Props) {
  const spoken = fields
    .map((field) => `${Number(field.digits)} ${t(getUnitWord(field), { count: field.digits })}`)
    .join(', ');
  return (
    <View accessible role="timer" aria-label={spoken} style={[getLtrRow(), style]}>
      {fields.map((field, index) => (
        <Field key={field.timeUnit} {...field} look={look} withMeasures={withMeasures} withColon={index > 0} />
      ))}
    </View>
  );
}

type FieldProps = TimeField & Pick<Props, 'look' | 'withMeasures'> & { withColon: boolean };

/** Takes plain values, so that a tick redraws only the fields that changed. */
const Field = observer(function Field({ look, withMeasures, withColon, ...field }: FieldProps) {
  const { width, height, colonWidth, ...font } = LOOKS[look];
  return (
    <>
      {withColon && (
        <View style={[styles.centered, { width: colonWidth, height }]}>
          <Figure style={font}>:</Figure>
        </View>
      )}
      <View style={styles.field}>
        <View style={[getLtrRow(), styles.tiles]}>
          {Array.from(field.digits, (digit, place) => (
            <View key={place} style={[styles.centered, styles.tile, { width, height }]}>
              <Figure style={font}>{digit}</Figure>
            </View>
          ))}
        </View>
        {withMeasures && <Measure>{t(getUnitWord(field), { count: field.digits })}</Measure>}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  field: { gap: 2 },
  tiles: { gap: 2, justifyContent: 'center' },
  centered: { alignItems: 'center', justifyContent: 'center' },
  tile: { borderRadius: 6, backgroundColor: theme.tint },
});
