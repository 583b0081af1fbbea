import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { CardButton } from '../cards/CardButton';
import { CardNote, CardStrong, CardText } from '../cards/cardTexts';
import type { SatisfactionFeedback } from '../records';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { mealFeedbackAnswers, mealTypeKeys } from './meals';
import { hasMealStarted } from './mealWindows';

/** Once all meals are in, the day's question or its answer; before that, a nudge in the evening. */
export const MealFeedback = observer(function MealFeedback() {
  const store = useHomeMerovaStore();
  const { todayResult, dailyGoal, nutritionGoalCoins } = store.nutrition ?? {};

  if (!dailyGoal || todayResult !== dailyGoal) {
    const isEvening = store.isShowingTodayData && hasMealStarted(mealTypeKeys.DINNER);
    return isEvening && <CardNote>{t('HomeMerova:nutritionCard.bottom')}</CardNote>;
  }

  if (store.satisfactionFeedback) {
    return (
      <View testID="mealFeedbackAnswer">
        <CardNote>{t('HomeMerova:nutritionCard.questionComponent.text.yesterday')}</CardNote>
        <CardStrong>{t(`HomeMerova:nutritionCard.questionComponent.answer${store.satisfactionFeedback}`)}</CardStrong>
      </View>
    );
  }

  return (
    <View style={styles.question}>
      <CardText>{t('HomeMerova:nutritionCard.questionComponent.text')}</CardText>
      {!!nutritionGoalCoins && <CardNote>{t('HomeMerova:nutritionCard.questionComponent.coins')}</CardNote>}
      {Object.values(mealFeedbackAnswers).map((answer) => (
        <Answer key={answer} answer={answer} />
      ))}
    </View>
  );
});

const Answer = observer(function Answer({ answer }: { answer: SatisfactionFeedback }) {
  const save = useOneAtATime('updateMealFeedback', useHomeMerovaStore().updateMealFeedback);
  return (
    <CardButton
      variant="outlined"
      isFinal
      text={t(`HomeMerova:nutritionCard.questionComponent.answer${answer}`)}
      isLoading={save.isRunning}
      onPress={() => save.run(answer)}
      testID={`mealFeedback-${answer}`}
    />
  );
});

const styles = StyleSheet.create({
  question: { alignSelf: 'stretch', gap: 10 },
});
