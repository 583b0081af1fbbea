/*
 * Draws a given number of seconds as gradient squares with a label under each, and optionally a
 * title above and colons between. `getTimeLeft` splits the seconds into fields, and each field
 * becomes one square. The look props pass through untouched to the squares and colons, so a caller
 * can restyle either without this code knowing.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { FONT_ANTONIO_BOLD } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { getLtrRow } from '../layout/ltrRow';
import { createText } from '../text/createText';
import { TextRegular, TitleMed } from '../text/texts';
import { getTimeLeft, timerLabels, type TimeField } from './timeUnits';

export interface RaceTimerLook {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** The width and height of a square. */
  size?: StyleProp<ViewStyle>;
  /**
   * Goes on the view around the digits, inside the gradient; `size` is what reaches the gradient
   * square itself.
   */
  squareStyle?: StyleProp<ViewStyle>;
  digitTextStyle?: StyleProp<TextStyle>;
  timeLabelStyle?: StyleProp<TextStyle>;
  /**
   * Colons stand before the minutes and the seconds, so none separates days from hours.
   */
  isShowColon?: boolean;
  colonContainerStyle?: StyleProp<ViewStyle>;
  colonStyle?: StyleProp<TextStyle>;
}

/**
 * Also the colon's height, which centres it beside the squares. A caller that changes `size` has
 * to match it through `colonContainerStyle`.
 */
const SQUARE_SIZE = 58;
const Digits = createText({
  fontFamily: FONT_ANTONIO_BOLD,
  fontSize: 30,
  isUnscaled: true,
  color: theme.onAccent,
  textAlign: 'center',
});

/** A number of seconds as a row of labelled squares. It does not tick: `Timer` does. */
export function RaceTimerContainer({ until, title, titleStyle, ...look }: RaceTimerLook & { until: number }) {
  // The split uses the default day limit: 3,661 seconds give three squares, 01 01 01, and 90,061
  // give four, with a day in front.
  return (
    <View role="timer" style={styles.container}>
      {title ? <TitleMed style={titleStyle}>{title}</TitleMed> : null}
      <View style={[styles.row, getLtrRow()]}>
        {getTimeLeft(until).map((field) => (
          <Fragment key={field.timeUnit}>
            {look.isShowColon && ['MIN', 'SEC'].includes(field.timeUnit) && <Colon {...look} />}
            <DoubleDigits {...look} {...field} />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

function DoubleDigits({
  digits,
  timeUnit,
  size,
  squareStyle,
  digitTextStyle,
  timeLabelStyle,
}: RaceTimerLook & TimeField) {
  return (
    <View style={styles.unit}>
      <LinearGradient colors={theme.gradient} style={[styles.square, size]}>
        <View style={squareStyle}>
          <Digits style={digitTextStyle}>{digits}</Digits>
        </View>
      </LinearGradient>
      <TextRegular isCentered style={timeLabelStyle}>
        {t(timerLabels[timeUnit], { count: digits })}
      </TextRegular>
    </View>
  );
}

function Colon({ colonContainerStyle, colonStyle }: RaceTimerLook) {
  // Hidden from screen readers, as it is mere punctuation. It stands outside the gradient, so its
  // colour replaces the one the digits wear on it.
  return (
    <View aria-hidden style={[styles.colon, colonContainerStyle]}>
      <Digits color={theme.accentText} style={colonStyle}>
        :
      </Digits>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: 10 },
  row: { justifyContent: 'center', gap: 10, marginBottom: '5%' },
  unit: { alignItems: 'center', gap: 4 },
  square: { width: SQUARE_SIZE, height: SQUARE_SIZE, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  colon: { height: SQUARE_SIZE, justifyContent: 'center' },
});
