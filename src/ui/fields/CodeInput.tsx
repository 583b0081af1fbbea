import { Fragment, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { screenReader } from '@/platform/screenReader';
import { getLtrRow } from '../layout/ltrRow';
import { TitleBig } from '../text/texts';
import { isTypedAnew, readCode, readPhone } from './codeCells';
import { FieldError } from './FieldError';

interface Props {
  value: string;
  length: number;
  onChangeText: (code: string) => void;
  /** Called once the last cell is filled, and by the keyboard's "done". */
  onComplete?: (code: string) => void;
  errorText?: string | null;
  variant?: 'outlined' | 'underlined';
  /** A dash follows the prefix, and a tap on a cell erases from that cell on. */
  isPhoneNumber?: boolean;
  autoFocus?: boolean;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

const PHONE_PREFIX_LENGTH = 3;
const CELL_HEIGHT = 54;

/** The cells of a one-time code. One unseen input lies over them, so Backspace, pasting and the phone's offered code all work. */
export function CodeInput({
  value,
  length,
  onChangeText,
  onComplete,
  errorText,
  variant = 'outlined',
  isPhoneNumber,
  autoFocus = true,
  disabled,
  accessibilityLabel,
  testID,
}: Props) {
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  // VoiceOver touches the middle of the input: the cell there would erase the rest of the number.
  const isTappedByCell = !screenReader.useIsOn() && isPhoneNumber;
  /** How many digits the user found in the row, or left there, before typing. */
  const kept = useRef(value.length);
  const currentCell = isFocused ? Math.min(value.length, length - 1) : -1;

  const change = (text: string) => {
    const code = isPhoneNumber ? readPhone(text, value, length, kept.current) : readCode(text, value, length);
    if (code === value) return;
    kept.current = Math.min(kept.current, code.length);
    onChangeText(code);
    const isDoubtful = isPhoneNumber && isTypedAnew(code, kept.current);
    if (code.length === length && !isDoubtful) onComplete?.(code);
  };

  const retypeFrom = (cell: number) => {
    kept.current = Math.min(cell, value.length);
    onChangeText(value.slice(0, cell));
    // Android's back key hides the keyboard but leaves the focus, and only a new focus brings it back.
    if (!Keyboard.isVisible()) input.current?.blur();
    input.current?.focus();
  };

  return (
    <View style={[styles.field, disabled && styles.disabled]}>
      <View>
        <View aria-hidden style={[styles.row, isPhoneNumber && styles.tightRow, getLtrRow()]}>
          {Array.from({ length }, (_, cell) => (
            <Fragment key={cell}>
              {isPhoneNumber && cell === PHONE_PREFIX_LENGTH && <TitleBig fontSize={22}>-</TitleBig>}
              <Pressable
                tabIndex={-1}
                disabled={!isPhoneNumber || disabled}
                testID={testID && `${testID}-${cell}`}
                onPress={() => retypeFrom(cell)}
                style={[
                  styles.cell,
                  styles[variant],
                  cell === currentCell && styles.current,
                  errorText ? styles.wrong : null,
                ]}
              >
                <TitleBig fontSize={22}>{value[cell]}</TitleBig>
              </Pressable>
            </Fragment>
          ))}
        </View>
        {/* Android ignores `pointerEvents` on the input itself. */}
        <View style={[StyleSheet.absoluteFill, isTappedByCell && styles.untouchable]}>
          <TextInput
            ref={input}
            aria-label={accessibilityLabel ?? t('controls:code.label')}
            testID={testID}
            value={value}
            onChangeText={change}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            onSubmitEditing={() => onComplete?.(value)}
            // Whoever is told of missing digits goes on typing.
            submitBehavior={value.length < length ? 'submit' : 'blurAndSubmit'}
            autoFocus={autoFocus}
            readOnly={disabled}
            autoComplete={isPhoneNumber ? 'off' : 'one-time-code'}
            selection={isPhoneNumber ? { start: value.length, end: value.length } : undefined}
            inputMode="numeric"
            enterKeyHint="done"
            caretHidden
            style={styles.input}
          />
        </View>
      </View>
      <FieldError isCentered text={errorText} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', gap: 8 },
  disabled: { opacity: 0.5 },
  row: { justifyContent: 'center', gap: 8 },
  tightRow: { alignItems: 'center', gap: 4 },
  untouchable: { pointerEvents: 'none' },
  cell: {
    width: 46,
    flexShrink: 1,
    height: CELL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: theme.border,
  },
  outlined: { borderWidth: 1.5, borderRadius: theme.radius.field, backgroundColor: theme.surface },
  underlined: { borderBottomWidth: 2 },
  current: { borderColor: theme.accentText },
  wrong: { borderColor: theme.danger },
  // iOS sends no touches to a view that is fully transparent. Its text is so small that a tap on any cell is behind it.
  input: {
    position: 'absolute',
    inset: 0,
    opacity: 0.02,
    color: 'transparent',
    fontSize: 1,
    lineHeight: CELL_HEIGHT,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
