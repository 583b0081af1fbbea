/*
 * Builds the screen of a step from its entry in `STEPS`. A provider creates the step's store,
 * `Content` draws the frame, the progress and the button from it, and `Question` picks the control
 * that suits a question's name. Input goes back through `store.answer`, and the observers render
 * again when answers, questions or the error change.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import type { Gender } from '@/core/user/gender';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { ErrorNote } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { PageDots } from '@/ui/paging/PageDots';
import { ChoiceInput } from './ChoiceInput';
import { CHOICE_QUESTIONS } from './choiceQuestions';
import type { Answers } from './contract';
import { GenderButtons } from './GenderButtons';
import { NumberInput } from './NumberInput';
import { isNumberQuestion, NUMBER_QUESTIONS } from './numberQuestions';
import { QuestionnaireStoreProvider, useQuestionnaireStore } from './QuestionnaireStore';
import { type QuestionName, type StepNumber, type StepParams, STEPS } from './steps';

/** The screen of one of the questionnaire's steps. */
export function createStepScreen(step: StepNumber) {
  // Call `createStepScreen` outside rendering: each call returns a new component type, and React
  // would remount the screen and drop its store if the type changed between renders.
  return function ScreenRegisterMerovaStep({ params }: { params: StepParams }) {
    return (
      <QuestionnaireStoreProvider step={step} params={params}>
        <Content />
      </QuestionnaireStoreProvider>
    );
  };
}

const Content = observer(function Content() {
  const { step, stepNumbers, params, questions, errorText, submit } = useQuestionnaireStore();
  const { pictures, title, button } = STEPS[step];
  // The dots count the steps this user goes through: for a minor, step 3 is the second of four.
  const progress = <PageDots count={stepNumbers.length} index={stepNumbers.indexOf(step)} size={10} />;
  // More than two questions make the pictures smaller. An adult's step 4 has three or four and
  // gets 84; a minor's has two and gets 112.
  return (
    <EntryFrame isBack top={params.isTurningEighteen ? undefined : progress} testID={`registerMerovaStep${step}`}>
      <EntryHeading pictures={pictures} pictureSize={questions.length > 2 ? 84 : 112} title={title && t(title)} />
      <FormCard>
        {questions.map((name) => (
          <Question key={name} name={name} />
        ))}
        <ErrorNote text={errorText} testID="questionnaireError" />
        {button && (
          <ContinueButtonMerova
            text={t(params.isTurningEighteen ? 'RegisterMerovaStep2:turningEighteen.saveButton.text' : button)}
            isSending={submit.isRunning}
            testID={`perfornRegisterMerovaStep${step}`}
            onPress={submit.run}
          />
        )}
      </FormCard>
    </EntryFrame>
  );
});

const Question = observer(function Question({ name }: { name: QuestionName }) {
  const store = useQuestionnaireStore();
  const testID = `question-${name}`;

  if (name === 'gender') {
    // Step 1 has no button, so choosing also submits. The answer has to be stored first, because
    // submitting checks it and sends it on. Tapping the card that is already chosen goes on as
    // well.
    const choose = (gender: Gender) => {
      store.answer(name, gender);
      void store.submit.run();
    };
    return <GenderButtons value={store.answers.gender} onChoose={choose} />;
  }
  if (isNumberQuestion(name)) {
    return (
      <NumberInput
        question={NUMBER_QUESTIONS[name]}
        value={store.answers[name]}
        testID={testID}
        onChange={(value) => store.answer(name, value)}
      />
    );
  }
  // With gender and the numbers handled above, the names left are exactly the keys of
  // `CHOICE_QUESTIONS`.
  return (
    <ChoiceInput<Answers[typeof name]>
      question={CHOICE_QUESTIONS[name]}
      value={store.answers[name]}
      testID={testID}
      onChange={(value) => store.answer(name, value)}
    />
  );
});
