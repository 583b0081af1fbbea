import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { getLanguage } from '@/core/i18n/locale';
import { t, type TextKey } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { bold, paragraph, type Question } from '@/features/help/questions/question';
import { QuestionList } from '@/features/help/questions/QuestionList';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { Icon } from '@/ui/Icon';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { TextMedMerova } from '@/ui/text/texts';
import { NutritionTopBar } from './NutritionTopBar';

const FRUITS = 'nutritionHelp:faqAreFruitsRecommended';

const SHORT_QUESTIONS = [
  'nutritionHelp:faqWhatAreCarbohydrates',
  'nutritionHelp:faqWhatAreProteins',
  'nutritionHelp:faqWhyAreVegetablesImportant',
  FRUITS,
  'nutritionHelp:faqWhatAreHealthyFats',
  'nutritionHelp:faqWhatWillHelpMeFeelFull',
] as const;

const BREAKFAST = 'nutritionHelp:faqWhatIsARecommendedBreakfast';
const LUNCH = 'nutritionHelp:faqWhatIsARecommendedLunch';
const DINNER = 'nutritionHelp:faqWhatIsARecommendedDinner';

/** Every second paragraph of an answer is a heading. */
const QUESTIONS: { question: TextKey; paragraphs: TextKey[] }[] = [
  ...SHORT_QUESTIONS.map((question) => ({ question, paragraphs: [`${question}.ans` as const] })),
  { question: BREAKFAST, paragraphs: ([1, 2, 3, 4, 5] as const).map((number) => `${BREAKFAST}.ans${number}` as const) },
  { question: LUNCH, paragraphs: ([1, 2, 3] as const).map((number) => `${LUNCH}.ans${number}` as const) },
  { question: DINNER, paragraphs: ([1, 2, 3, 4, 5] as const).map((number) => `${DINNER}.ans${number}` as const) },
];

const toQuestion = ({ question, paragraphs }: (typeof QUESTIONS)[number]): Question => ({
  id: question,
  testID: 'nutritionQuestion',
  text: t(question),
  answer: paragraphs.map((key, place) => (place % 2 === 1 ? paragraph(bold(t(key))) : t(key))),
});

export const ScreenNutritionHelp = observer(function ScreenNutritionHelp() {
  const questions = QUESTIONS.filter(({ question }) => question !== FRUITS || getLanguage() !== 'ar');
  return (
    <ScreenRoot>
      <NutritionTopBar title={t('nutritionHelp:header')} />
      <QuestionList firstRow={<NonCollapsibleQuestion />} questions={questions.map(toQuestion)} />
    </ScreenRoot>
  );
});

function NonCollapsibleQuestion() {
  return (
    <ButtonFlat
      onPress={() => navigate(routes.NUTRITION_GOAL_EXPLANATION, { isFromNutritionHelpScreen: true })}
      testID="nutritionHowTo"
      style={styles.link}
    >
      <TextMedMerova numberOfLines={3} style={styles.question}>
        {t('nutritionHelp:faqHowToSubmitMealsDeatils.question')}
      </TextMedMerova>
      <Icon name="chevron-down" size={20} />
    </ButtonFlat>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 56, paddingHorizontal: 16 },
  question: { flex: 1, fontSize: 17, fontFamily: theme.fonts.semi },
});
