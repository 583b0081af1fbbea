/*
 * Describes the questions that are answered by picking from a list: their texts, and options that
 * pair the stored value with a label. It is plain data, looked up by question name when a step is
 * drawn. Gender has its own list because it is shown as cards with pictures.
 */
import type { TextKey } from '@/core/i18n/t';
import { GENDER_DOESNT_IDENTIFY, GENDER_FEMALE, GENDER_MALE, type Gender } from '@/core/user/gender';
import { type Answers, smokingWorkshopTypes } from './contract';
import { getArrayInRange, type NumberName } from './numberQuestions';

/**
 * `Value` is the type of the answer, so an option's `type` is stored as it is, without conversion.
 */
export interface ChoiceQuestion<Value> {
  text: TextKey;
  /** An option without a label is a figure, and is shown as it stands. */
  options: { type: Value; label?: TextKey }[];
}

/**
 * Derived from `Answers`: a new answer that is neither the gender nor a number belongs here, and
 * the table below does not compile until it has an entry.
 */
type ChoiceName = Exclude<keyof Answers, 'gender' | NumberName>;

export const genderOptions: { type: Gender; label: TextKey }[] = [
  { type: GENDER_MALE, label: 'RegisterMerovaStep1:genderQuestion.male' },
  { type: GENDER_FEMALE, label: 'RegisterMerovaStep1:genderQuestion.female' },
  { type: GENDER_DOESNT_IDENTIFY, label: 'RegisterMerovaStep1:genderQuestion.other' },
];

/**
 * Turns ['30', '45'] into [{ type: '30' }, { type: '45' }], options without labels.
 */
const figures = (texts: string[]) => texts.map((type) => ({ type }));

/**
 * The order of the options is the order in the list. The training answers are texts, while the
 * importance is a number whose 3 the store selects in advance, so keep the two in step. The
 * amounts run from '0' to '7', eight options, and the intensity from '1' to '5'.
 */
export const CHOICE_QUESTIONS: { [Name in ChoiceName]: ChoiceQuestion<Answers[Name]> } = {
  lifeStyleChangeImportance: {
    text: 'RegisterMerovaStep3:lifeStyleChangeQuestion.text',
    options: [
      { type: 1, label: 'RegisterMerovaStep3:lifeStyleChangeQuestion.notAtAllImportant' },
      { type: 2, label: 'RegisterMerovaStep3:lifeStyleChangeQuestion.slightlyImportant' },
      { type: 3, label: 'RegisterMerovaStep3:lifeStyleChangeQuestion.moderatelyImportant' },
      { type: 4, label: 'RegisterMerovaStep3:lifeStyleChangeQuestion.veryImportant' },
      { type: 5, label: 'RegisterMerovaStep3:lifeStyleChangeQuestion.extremelyImportant' },
    ],
  },
  isSmoking: {
    text: 'RegisterMerovaStep1:smokingQuestion.text',
    options: [
      { type: false, label: 'RegisterMerovaStep1:smokingQuestion.no' },
      { type: true, label: 'RegisterMerovaStep1:smokingQuestion.yes' },
    ],
  },
  smokingWorkshop: {
    text: 'MerovaPersonalDetails:isSmoker.cessation.workshop',
    options: [
      { type: smokingWorkshopTypes.YES, label: 'MerovaPersonalDetails:smokingWorkshop.options:yes' },
      { type: smokingWorkshopTypes.NO, label: 'MerovaPersonalDetails:smokingWorkshop.options:no' },
      { type: smokingWorkshopTypes.REMIND_ME, label: 'MerovaPersonalDetails:smokingWorkshop.options:remindMe' },
    ],
  },
  trainingAmount: { text: 'RegisterMerovaStep3:trainingsAmountQuestion.text', options: figures(getArrayInRange(0, 7)) },
  trainingDuration: {
    text: 'RegisterMerovaStep3:trainingsDurationQuestion.text',
    options: figures(['30', '45', '60', '75', '90', '90+']),
  },
  trainingIntensityLevel: {
    text: 'RegisterMerovaStep5:trainingsIntensityLevel.text',
    options: figures(getArrayInRange(1, 5)),
  },
};
