/*
 * Holds the answers of one step, decides which questions it asks, and checks them before going on.
 * A screen reports input through `answer` and goes on through `submit`, which either sets
 * `errorText`, opens the next step with the answers merged into the sign-up record, or, for
 * someone turning eighteen, saves to the server and restarts the app. The stores of different
 * steps share the `answered` object in their params, so that each step finds its earlier answers
 * again.
 */
import { makeAutoObservable } from 'mobx';
import { t, type TextKey } from '@/core/i18n/t';
import { LOG_LEVEL_ERROR, sendLog } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { stayHere } from '@/navigation/stayHere';
import { restartApp } from '@/platform/restart';
import type { Answers } from './contract';
import { isNumberQuestion, NUMBER_QUESTIONS } from './numberQuestions';
import { ADULT_QUESTIONS, getStepNumbers, type QuestionName, type StepNumber, type StepParams, STEPS } from './steps';

/**
 * The type of the middle option of five, which is selected in advance.
 */
const MODERATELY_IMPORTANT = 3;

/** One step of Merova's questionnaire. */
export class QuestionnaireStore {
  answers: Answers = {};
  errorText = '';

  /**
   * A thrown error ends up in the last function and becomes `errorText`; an unsuccessful reply is
   * dealt with in `turningEighteen`.
   */
  readonly submit = new OneAtATime(
    'registerMerovaStep2',
    () => this.goOn(),
    (error) => (this.errorText = getFailureText(error, 'HomeMerova:TurningEighteenPopup:errorText.general')),
  );

  constructor(
    readonly step: StepNumber,
    readonly params: StepParams,
  ) {
    // The order sets the precedence: the default first, then what this step held before, then the
    // duration from the sign-up record.
    if (this.questions.includes('lifeStyleChangeImportance'))
      this.answers.lifeStyleChangeImportance = MODERATELY_IMPORTANT;
    Object.assign(this.answers, params.answered?.[step]);
    // Two steps ask it; the second starts from the first one's answer.
    if (this.questions.includes('trainingDuration') && params.registrationWizardInfo?.trainingDuration)
      this.answers.trainingDuration = params.registrationWizardInfo.trainingDuration;
    makeAutoObservable(this, { params: false }, { autoBind: true });
    // This must follow `makeAutoObservable`, which replaces the plain `answers` with an observable
    // copy. Shared any earlier, the object in `answered` would miss later changes.
    if (params.answered) params.answered[step] = this.answers;
  }

  get stepNumbers(): StepNumber[] {
    return getStepNumbers(this.params.registrationWizardInfo?.isUnderage);
  }

  /** What the step asks now: only a smoker is offered the workshop. */
  get questions(): QuestionName[] {
    // Someone turning eighteen gets the adult questions whatever the step is. A minor at step 4 is
    // left with `trainingAmount` and `trainingDuration`.
    const { isTurningEighteen, registrationWizardInfo } = this.params;
    return (isTurningEighteen ? ADULT_QUESTIONS : STEPS[this.step].questions)
      .filter((name) => !registrationWizardInfo?.isUnderage || !ADULT_QUESTIONS.includes(name))
      .filter((name) => name !== 'smokingWorkshop' || this.answers.isSmoking);
  }

  answer<Name extends QuestionName>(name: Name, value: Answers[Name]) {
    this.answers[name] = value;
    this.errorText = '';
    // Otherwise a workshop answer would still be sent after its question has disappeared.
    if (!this.answers.isSmoking) delete this.answers.smokingWorkshop;
    // The first step that asks for it is gone through again by one who goes back.
    const earlier = this.params.answered?.[4];
    if (name === 'trainingDuration' && earlier) earlier.trainingDuration = this.answers.trainingDuration;
  }

  private getError(name: QuestionName): TextKey | undefined {
    if (isNumberQuestion(name)) {
      const { isValid, emptyText, notValidText } = NUMBER_QUESTIONS[name];
      const value = this.answers[name];
      // '0' is a non-empty text, so it passes here and is judged by `isValid`.
      if (!value) return emptyText;
      return isValid(value) ? undefined : notValidText;
    }
    // Comparing with undefined lets `false` count as an answer. Someone turning eighteen may skip
    // the smoking question but not the measurements, which have returned above.
    const isOptional = this.params.isTurningEighteen || name === 'smokingWorkshop';
    return isOptional || this.answers[name] !== undefined ? undefined : 'RegisterMerovaStep4:unanswered.errorText';
  }

  private async goOn() {
    const error = this.questions.map((name) => this.getError(name)).find(Boolean);
    this.errorText = error ? t(error) : '';
    if (error) return;
    // It ends with a restart, which would drop what someone who has left is doing by then.
    if (this.params.isTurningEighteen) return stayHere(() => this.turningEighteen());

    const { answered } = this.params;
    // This step's answers come last, so a corrected one replaces the value in the record.
    const registrationWizardInfo = { ...this.params.registrationWizardInfo, ...this.answers };
    // Relies on ascending step numbers: for a minor, the first one above 1 is 3.
    const next = this.stepNumbers.find((step) => step > this.step);
    if (next) navigate(STEPS[next].route, { registrationWizardInfo, answered });
    else navigate(routes.REGISTER_STEP_2, { registrationWizardInfo });
  }

  private async turningEighteen() {
    const res = await httpCall('screens/turningEighteenMerova', { turningEighteenInfo: { ...this.answers } });
    if (res.isSuccess) return restartApp();
    sendLog(
      'Error response from turningEighteenServer ',
      null,
      { res },
      LOG_LEVEL_ERROR,
      null,
      'turningEigteenMerovaError',
    );
    this.errorText = t('HomeMerova:TurningEighteenPopup:errorText.general');
  }
}

export const [QuestionnaireStoreProvider, useQuestionnaireStore] = createStoreContext(
  (_rootStore, { step, params }: { step: StepNumber; params: StepParams }) => new QuestionnaireStore(step, params),
);
