import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Icon } from '@/ui/Icon';
import { Accordion } from '@/ui/lists/Accordion';
import { CardFrame, type CardProps } from '../cards/CardFrame';
import { CardStrong, CardText } from '../cards/cardTexts';
import type { MealType } from '../records';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { CoinsText } from './CoinsText';
import { MealFeedback } from './MealFeedback';
import { MEAL_TYPES } from './meals';
import { MealTypeContent } from './MealTypeContent';

const MEALS_TO_SUBMIT = 3;

export const NutritionCard = observer(function NutritionCard({ closeCard }: CardProps) {
  const { todayResult, dailyGoal } = useHomeMerovaStore().nutrition ?? {};
  return (
    <CardFrame
      title={t('HomeMerova:nutritionCard.title')}
      closeCard={closeCard}
      onHelp={() => navigate(routes.NUTRITION_HELP)}
    >
      <CoinsText text={t('HomeMerova:nutritionCard.coinsText1')} />
      <CardText>
        {t('HomeMerova:nutritionCard.subtitle.text1')}
        {t('HomeMerova:nutritionCard.subtitle.text2', { mealsSubmitted: todayResult ?? 0 })}
        <CardStrong>
          {t('HomeMerova:nutritionCard.subtitle.text3', { mealsToSubmit: dailyGoal || MEALS_TO_SUBMIT })}
        </CardStrong>
        {t('HomeMerova:nutritionCard.subtitle.text4')}
      </CardText>
      <View style={styles.meals}>
        {MEAL_TYPES.map((mealType) => (
          <MealComponent key={mealType} mealType={mealType} />
        ))}
      </View>
      <MealFeedback />
    </CardFrame>
  );
});

const MealComponent = observer(function MealComponent({ mealType }: { mealType: MealType }) {
  const store = useHomeMerovaStore();
  return (
    <Accordion
      title={t(`HomeMerova:nutritionCard.mealTypeTitle.${mealType}`)}
      leading={<CheckMark isFilled={Boolean(store.mealsState?.[mealType])} testID={`mealSaved-${mealType}`} />}
      isOpen={store.mealComponentsOpenStateObject[mealType]}
      onToggle={(isOpen) => (store.mealComponentsOpenStateObject[mealType] = isOpen)}
      testID={`meal-${mealType}`}
      style={styles.meal}
      contentStyle={styles.mealContent}
    >
      <MealTypeContent mealType={mealType} />
    </Accordion>
  );
});

function CheckMark({ isFilled, testID }: { isFilled: boolean; testID: string }) {
  if (!isFilled) return <Icon name="ellipse-outline" color={theme.border} />;
  return (
    <View role="img" aria-label={t('HomeMerova:nutritionCard.mealSaved')} testID={testID}>
      <Icon name="checkmark-circle" color={theme.success} />
    </View>
  );
}

const styles = StyleSheet.create({
  meals: { alignSelf: 'stretch', gap: 10 },
  meal: { borderWidth: 1, borderColor: theme.border, borderRadius: 16 },
  mealContent: { alignItems: 'center', gap: 18, paddingHorizontal: 12 },
});
