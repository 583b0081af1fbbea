/*
 * Asks for a number and hands the answer to the caller as text. `NumberInput` decides between a
 * text field and `NumberPicker`, which opens a wheel in a modal. Typed text is tidied and passed
 * on at every change, while a turned wheel stays local state until it is saved. Neither way checks
 * whether the answer is valid; the question's `isValid` is there for that.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { clamp } from '@/core/math';
import { tidyDecimal } from '@/core/validation/tidyText';
import { compareVer } from '@/core/versions/compareVer';
import { theme } from '@/editions/theme';
import { device } from '@/platform/device';
import { screenReader } from '@/platform/screenReader';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { SelectField } from '@/ui/fields/SelectField';
import { PickerModal } from '@/ui/pickers/PickerModal';
import { WheelPicker } from '@/ui/pickers/WheelPicker';
import { TextMed } from '@/ui/text/texts';
import { getArrayInRange, type NumberQuestion } from './numberQuestions';
import { QuestionBlock } from './QuestionBlock';

/**
 * The comparison is strict: 1.1.1 itself still gets the text field, and 1.1.2 the wheel.
 */
const LAST_VERSION_WITHOUT_PICKERS = '1.1.1';
/**
 * The decimal sign counts, too: '71.2' and '1970' both just fit.
 */
const MAX_TYPED_LENGTH = 4;

interface Props {
  question: NumberQuestion;
  value: string | undefined;
  onChange: (value: string) => void;
  testID: string;
}

/**
 * A question that is answered by a number: on a wheel, or in the oldest versions by typing. Whoever uses a screen reader
 * types it, too: one flick at a time, the wheel is 70 flicks from a weight.
 */
export function NumberInput(props: Props) {
  // The text field gets '' rather than undefined, so that it is a controlled input from the first
  // render on.
  const { question, value = '', onChange, testID } = props;
  const isReadOut = screenReader.useIsOn();
  const isCodeVersionToShowPickers = compareVer(device.nativeVersion, LAST_VERSION_WITHOUT_PICKERS) > 0;
  return (
    <QuestionBlock text={t(question.text)}>
      {isCodeVersionToShowPickers && !isReadOut ? (
        <NumberPicker {...props} />
      ) : (
        <PendrixTextInput
          accessibilityLabel={t(question.accessibilityLabel)}
          keyboardType="numeric"
          maxLength={MAX_TYPED_LENGTH}
          trailing={<Unit question={question} />}
          testID={testID}
          value={value}
          onChangeText={(text) => onChange(tidyDecimal(text))}
        />
      )}
    </QuestionBlock>
  );
}

function Unit({ question: { unit } }: Pick<Props, 'question'>) {
  return unit ? <TextMed color={theme.textMuted}>{t(unit)}</TextMed> : null;
}

/** Shows the answer and opens its wheel. Only saving changes the answer; the wheel stays where it was left. */
export function NumberPicker({ question, value, onChange, testID, wheelTestID }: Props & { wheelTestID?: string }) {
  const [isOpen, setIsOpen] = useState(false);
  // Undefined until the wheel is first turned. From then on it outranks `value`, also after the
  // modal was closed without saving.
  const [turnedTo, setTurnedTo] = useState<number>();
  const [min, max] = question.getRange();
  // An empty answer counts as 0 and falls back to `start`, and '70.5' stands at 71, as the wheel
  // has whole numbers only. The clamp keeps `chosen - min` a valid index into the wheel's data: in
  // 2024 the birth years run from 1924 to 2008, so 1970 is item 46.
  const chosen = clamp(turnedTo ?? Math.round(Number(value) || question.start), min, max);
  const label = t(question.accessibilityLabel);

  // Saving without having turned the wheel gives the number it stands on, such as '1970' for an
  // unanswered birth year.
  const save = () => {
    onChange(String(chosen));
    setIsOpen(false);
  };

  return (
    <>
      <SelectField
        variant="ruled"
        value={value}
        unit={question.unit && t(question.unit)}
        placeholder={t('RegisterMerovaStep2:choose')}
        accessibilityLabel={label}
        isFocused={isOpen}
        testID={testID}
        onPress={() => setIsOpen(true)}
      />
      <PickerModal
        isVisible={isOpen}
        questionText={t(question.text)}
        closeModal={() => setIsOpen(false)}
        onPressSave={save}
      >
        <View style={styles.wheelRow}>
          <WheelPicker
            data={getArrayInRange(min, max)}
            selectedItem={chosen - min}
            accessibilityLabel={label}
            testID={wheelTestID}
            onItemSelected={(index) => setTurnedTo(min + index)}
          />
          <Unit question={question} />
        </View>
      </PickerModal>
    </>
  );
}

const styles = StyleSheet.create({
  wheelRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 15 },
});
