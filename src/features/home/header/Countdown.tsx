import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { FONT_RUBIK_MED } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { createText } from '@/ui/text/createText';
import { getTimeLeft, timerLabels } from '@/ui/timers/timeUnits';
import { useSecondsLeft } from '@/ui/timers/useSecondsLeft';

const Digits = createText({ fontFamily: FONT_RUBIK_MED, fontSize: 17, isUnscaled: true, color: theme.accentText });
const Unit = createText({ fontFamily: theme.fonts.regular, fontSize: 11, isUnscaled: true, color: theme.textMuted });

/** The three largest units of the time left. */
export function Countdown({ endAt }: { endAt: string }) {
  const fields = getTimeLeft(useSecondsLeft({ timerEndAt: endAt })).slice(0, 3);
  return (
    <View role="timer" style={getLtrRow()}>
      {fields.map(({ timeUnit, digits }) => (
        <View key={timeUnit} style={styles.field}>
          <Digits>{digits}</Digits>
          <Unit>{t(timerLabels[timeUnit])}</Unit>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ field: { minWidth: 38, alignItems: 'center' } });
