import fire from 'fluentui-emoji/icons/flat/fire.svg';
import bicepsFlexed from 'fluentui-emoji/icons/flat/flexed-biceps-default.svg';
import greenApple from 'fluentui-emoji/icons/flat/green-apple.svg';
import lungs from 'fluentui-emoji/icons/flat/lungs.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import seedling from 'fluentui-emoji/icons/flat/seedling.svg';
import straightRuler from 'fluentui-emoji/icons/flat/straight-ruler.svg';
import wavingHand from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import type { TextKey } from '@/core/i18n/t';
import type { Scene } from '@/editions/sets/types';
import { routes } from '@/navigation/routes';
import bathroomScale from '@/resources/pictures/health/bathroomScale.svg';
import type { RegistrationWizardInfo } from '../contract';
import type { Answers } from './contract';

export interface StepParams {
  registrationWizardInfo?: RegistrationWizardInfo;
  /** What each step holds. It outlives the steps, so that one who goes back to correct something keeps the rest. */
  answered?: Partial<Record<StepNumber, Answers>>;
  /** A member who has come of age answers what a minor was not asked. There is no sign-up record then. */
  isTurningEighteen?: boolean;
}

export type QuestionName = keyof Answers;

interface Step {
  route: (typeof routes)[`REGISTER_MEROVA_STEP_${StepNumber}`];
  pictures: Scene;
  title?: TextKey;
  questions: QuestionName[];
  /** A step without a button goes on as soon as it is answered. */
  button?: TextKey;
}

export type StepNumber = 1 | 2 | 3 | 4 | 5;

export const STEPS: Record<StepNumber, Step> = {
  1: {
    route: routes.REGISTER_MEROVA_STEP_1,
    pictures: [wavingHand],
    title: 'RegisterMerovaStep1:welcome.text',
    questions: ['gender'],
  },
  2: {
    route: routes.REGISTER_MEROVA_STEP_2,
    pictures: [bathroomScale, straightRuler],
    questions: ['weight', 'height'],
    button: 'RegisterMerovaStep2:nextButton.text',
  },
  3: {
    route: routes.REGISTER_MEROVA_STEP_3,
    pictures: [seedling, greenApple],
    questions: ['lifeStyleChangeImportance', 'birthYear'],
    button: 'RegisterMerovaStep1:nextButton.text',
  },
  4: {
    route: routes.REGISTER_MEROVA_STEP_4,
    pictures: [runningShoe, lungs],
    questions: ['isSmoking', 'smokingWorkshop', 'trainingAmount', 'trainingDuration'],
    button: 'RegisterMerovaStep2:nextButton.text',
  },
  5: {
    route: routes.REGISTER_MEROVA_STEP_5,
    pictures: [bicepsFlexed, fire],
    questions: ['trainingIntensityLevel', 'trainingDuration'],
    button: 'RegisterMerovaStep2:nextButton.text',
  },
};

export const ADULT_QUESTIONS: QuestionName[] = ['weight', 'height', 'isSmoking', 'smokingWorkshop'];

/** The steps that a user goes through: a minor is not weighed and measured. */
export const getStepNumbers = (isUnderage?: boolean): StepNumber[] => (isUnderage ? [1, 3, 4, 5] : [1, 2, 3, 4, 5]);
