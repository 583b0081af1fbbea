import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { TextBase } from '../text/texts';
import { useAnnouncement } from '../text/useAnnouncement';
import { BackArrow } from '../topBar/BackArrow';

interface Props {
  /** The shown period's name or dates. */
  label: string;
  /** Read out in place of the label. */
  spokenLabel?: string;
  canGoBack: boolean;
  canGoForward: boolean;
  onBack: () => void;
  onForward: () => void;
  /** An arrow at its limit leaves an empty place; by default it is dimmed. */
  hidesDisabledArrows?: boolean;
  color?: string;
  /** Spoken names of the arrows; by default "previous period" and "next period". */
  backLabel?: string;
  forwardLabel?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** The arrows get it with "-back" and "-forward". */
  testID?: string;
  backTestID?: string;
}

const ARROW_SIZE = 44;

/** Steps through days, weeks or months: back at the start of the line, forward at its end. */
export function PeriodPager({
  label,
  spokenLabel,
  canGoBack,
  canGoForward,
  onBack,
  onForward,
  hidesDisabledArrows,
  color = theme.text,
  backLabel = t('displays:period.previous'),
  forwardLabel = t('displays:period.next'),
  labelStyle,
  style,
  testID = 'periodPager',
  backTestID = `${testID}-back`,
}: Props) {
  useAnnouncement(spokenLabel ?? label, true);
  const [firstLabel] = useState(label);
  const [hasTurned, setHasTurned] = useState(false);
  if (!hasTurned && label !== firstLabel) setHasTurned(true);
  const arrow = (direction: 'back' | 'forward', isEnabled: boolean, name: string, onPress: () => void) =>
    !isEnabled && hidesDisabledArrows ? (
      <View style={styles.arrow} />
    ) : (
      <PlatformTouchable
        aria-label={name}
        disabled={!isEnabled}
        onPress={onPress}
        testID={direction === 'back' ? backTestID : `${testID}-forward`}
        style={[styles.arrow, !isEnabled && styles.dimmed]}
      >
        <BackArrow isForward={direction === 'forward'} color={color} size={22} />
      </PlatformTouchable>
    );

  return (
    <View testID={testID} style={[styles.row, style]}>
      {arrow('back', canGoBack, backLabel, onBack)}
      <TextBase
        // From the start, Android would speak it each time that the screen opens.
        aria-live={hasTurned ? 'polite' : 'off'}
        aria-label={spokenLabel}
        style={[styles.label, { color }, labelStyle]}
      >
        {label}
      </TextBase>
      {arrow('forward', canGoForward, forwardLabel, onForward)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: ARROW_SIZE },
  arrow: { width: ARROW_SIZE, height: ARROW_SIZE, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.4 },
  // Wide enough for two dates, so that the arrows stay under the finger while the text changes.
  label: { flexShrink: 1, minWidth: 190, fontSize: 18, fontFamily: theme.fonts.bold, textAlign: 'center' },
});
