/*
 * Draws one number question of the questionnaire from its entry in NUMBER_FIELDS. A feature flag
 * on the user decides between a wheel in place and a field that opens the editor; both write
 * through the same onChange into the store's answers, and the error below is read back from the
 * store.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { NumberPicker } from '@/features/signup/questionnaire/NumberInput';
import type { NumberName } from '@/features/signup/questionnaire/numberQuestions';
import { QuestionBlock } from '@/features/signup/questionnaire/QuestionBlock';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { FieldError } from '@/ui/fields/FieldError';
import { SelectField } from '@/ui/fields/SelectField';
import { useMerovaPersonalDetailsStore } from './MerovaPersonalDetailsStore';
import { NUMBER_FIELDS } from './numberFields';

/** The birth year, weight or height: chosen on a wheel where the member has it, else typed in the editor. */
export const NumberQuestion = observer(function NumberQuestion({ name }: { name: NumberName }) {
  const store = useMerovaPersonalDetailsStore();
  const { heading, label, wheel, getErrorCode, removeSpecialCharacters, testID, wheelTestID } = NUMBER_FIELDS[name];
  const value = store.answers[name];
  // The computed key changes one answer and leaves the others: for height, the text 172 becomes
  // answer({ height: '172' }).
  const onChange = (text: string) => store.answer({ [name]: text });

  // The editor gets the value as it stood at the press, with this number's own check and tidying.
  // Its onChange writes to the answers and sends nothing by itself.
  const openEditor = () =>
    navigate(routes.SET_PERSONAL_DETAILS, {
      value,
      label: t(label),
      keyboardType: 'number-pad',
      getErrorCode,
      removeSpecialCharacters,
      onChange,
    });

  return (
    <QuestionBlock text={t(heading)}>
      {store.user.featureFlags?.isVersion8Merova ? (
        <NumberPicker question={wheel} value={value} onChange={onChange} testID={testID} wheelTestID={wheelTestID} />
      ) : (
        <SelectField
          variant="ruled"
          value={value}
          unit={wheel.unit && t(wheel.unit)}
          placeholder={t(label)}
          onPress={openEditor}
          testID={testID}
        />
      )}
      <FieldError text={store.getErrorText(name)} />
    </QuestionBlock>
  );
});
