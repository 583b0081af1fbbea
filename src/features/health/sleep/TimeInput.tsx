import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { twoDigits } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { noteAnswer } from '@/navigation/secondTap';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { PickerModal } from '@/ui/pickers/PickerModal';
import { type TimeOfDay, TimePicker } from '@/ui/pickers/TimePicker';
import { CardNote, CardStrong } from '../cards/cardTexts';

interface Props {
  text: string;
  picture: PictureSource;
  value: TimeOfDay;
  /** Called at every turn of a wheel. */
  onChange: (time: TimeOfDay) => void;
  /** On the picker's button; "save" unless given. */
  buttonText?: string;
  testID?: string;
  testIdTimer?: string;
}

/** A time of day that opens its wheels when pressed. */
export function TimeInput({ text, picture, value, onChange, buttonText, testID, testIdTimer }: Props) {
  const [isVisible, setIsVisible] = useState(false);
  function closeModal() {
    // The card's own "Save" may lie underneath.
    noteAnswer();
    setIsVisible(false);
  }
  const time = `${twoDigits(value.hour)}:${twoDigits(value.minute)}`;
  return (
    <>
      <PlatformTouchable
        aria-label={t('HomeMerova:AccessibilityMerovaMerovaTabBarComponentSleepCard:input', { text, time })}
        onPress={() => setIsVisible(true)}
        style={styles.box}
      >
        <CommonImage source={picture} width={36} height={36} />
        <CardNote fontSize={13}>{text}</CardNote>
        <CardStrong fontSize={24} testID={testID}>
          {time}
        </CardStrong>
      </PlatformTouchable>
      <PickerModal
        isVisible={isVisible}
        questionText={text}
        saveText={buttonText}
        closeModal={closeModal}
        onPressSave={closeModal}
      >
        <TimePicker value={value} onChange={onChange} testID={testIdTimer} />
      </PickerModal>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: theme.border,
    borderRadius: 16,
    backgroundColor: theme.background,
  },
});
