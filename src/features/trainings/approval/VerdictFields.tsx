/*
 * Draws the part of the form in which the trainer gives a verdict. A training gets fields for
 * minutes and seconds, a challenge gets a box for having been met, and both get the two
 * objections. The inputs hold no state: values come from the form in the store, and each change
 * goes back through a form method that checks it and updates the error line below.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Checkbox } from '@/ui/choices/Checkbox';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { TextMed } from '@/ui/text/texts';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { useMainColor } from '@/ui/useMainColor';
import { useTrainingApprovalStore } from './StoreTrainingApproval';

/**
 * The keys are field names of the form. Each serves as the box's test id, the field to read and
 * the argument to toggle, so renaming one means renaming it in the form as well.
 */
const LABELS = {
  isChallengeApproved: 'TrainingApproval:isChallengeApproved.text',
  isTrainingNotApproved: 'TrainingApproval:isTrainingNotApproved.text',
  isInappropriateContent: 'TrainingApproval:inAppropriateContent.text',
} as const;

const FlagCheckBox = observer(function FlagCheckBox({
  flag,
  label = LABELS[flag],
}: {
  flag: keyof typeof LABELS;
  label?: TextKey;
}) {
  const { form } = useTrainingApprovalStore();
  // The flag for inappropriate content starts as undefined, and the box needs a true or false.
  return (
    <Checkbox
      testID={flag}
      value={Boolean(form[flag])}
      checkedColor={useMainColor()}
      borderColor={theme.text}
      hitSlop={0}
      onPress={() => form.toggle(flag)}
      style={styles.box}
    >
      <TextMed color={theme.text} style={styles.fill}>
        {t(label)}
      </TextMed>
    </Checkbox>
  );
});

const VideoDurationInput = observer(function VideoDurationInput() {
  const { form } = useTrainingApprovalStore();
  // Shared by the two fields, whose widths of 48% leave 4% of the row between them.
  const look = {
    keyboardType: 'number-pad',
    width: '48%',
    onFocusColor: readableOnWhite(useMainColor(), theme.accentText),
  } as const;
  return (
    <View style={styles.duration}>
      <PendrixTextInput
        {...look}
        testID="videoMinutes"
        label={t('TrainingApproval:validatedMinutes.minutes')}
        value={form.videoMinutes}
        onChangeText={form.setMinutes}
      />
      <PendrixTextInput
        {...look}
        testID="videoSeconds"
        label={t('TrainingApproval:validatedMinutes.seconds')}
        value={form.videoSeconds}
        onChangeText={form.setSeconds}
      />
    </View>
  );
});

/** The length or the outcome, the objections, and the error line, which keeps its room while empty. */
export const VerdictFields = observer(function VerdictFields() {
  const { isChallenge, errorText } = useTrainingApprovalStore().form;
  useAnnouncement(errorText);
  // The label is passed as undefined for a training, which lets the default from LABELS apply. For
  // a challenge the same flag says that the challenge was not met.
  return (
    <View>
      {!isChallenge && <VideoDurationInput />}
      {isChallenge && <FlagCheckBox flag="isChallengeApproved" />}
      <FlagCheckBox
        flag="isTrainingNotApproved"
        label={isChallenge ? 'trainings:approval.challengeNotMet' : undefined}
      />
      <FlagCheckBox flag="isInappropriateContent" />
      <TextMed testID="verdictError" aria-live="polite" isCentered color={theme.danger} style={styles.error}>
        {errorText}
      </TextMed>
    </View>
  );
});

/**
 * The minimum height gives each box enough room for a finger, as its hit area is not extended
 * beyond its edges.
 */
const styles = StyleSheet.create({
  box: { minHeight: 44 },
  fill: { flex: 1 },
  duration: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
  error: { minHeight: 25, marginTop: 6 },
});
