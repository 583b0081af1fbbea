import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { CardButton } from '../cards/CardButton';
import { CardLink, CardText } from '../cards/cardTexts';
import type { MealType } from '../records';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { ChartButton } from './ChartButton';
import { countPortions } from './meals';
import { getIsHideButtons } from './mealWindows';
import { canSubmitMeal } from './nutritionState';
import { BalancePlate, Plate } from './Plate';
import { getProportionsSummaryText } from './portions';

/** One meal's plate, between the buttons that fill it. */
export const MealTypeContent = observer(function MealTypeContent({ mealType }: { mealType: MealType }) {
  const store = useHomeMerovaStore();
  const meal = store.dailyNutritionData?.[mealType];
  const hasButtons = !getIsHideButtons(store);
  return (
    <>
      <View style={styles.editor}>
        {hasButtons && (
          <View style={styles.buttons}>
            <ChartButton mealType={mealType} kind="proteins" />
            <ChartButton mealType={mealType} kind="vegetables" />
          </View>
        )}
        <Plate
          meal={meal && { ...meal }}
          accessibilityLabel={t(`HomeMerova:nutritionCard.mealTypeTitle.${mealType}`)}
        />
        {hasButtons && (
          <View style={styles.buttons}>
            <ChartButton mealType={mealType} kind="fruits" />
            <ChartButton mealType={mealType} kind="carbs" />
          </View>
        )}
      </View>
      {meal && countPortions(meal) > 0 && (
        <CardText fontSize={15}>{getProportionsSummaryText(meal, store.isShowingTodayData)}</CardText>
      )}
      {canSubmitMeal(store, mealType) && (
        <CardButton
          text={t('HomeMerova:nutritionCard.mealType.submit')}
          isLoading={store.isSendingMeal}
          onPress={() => store.updateMeal(mealType)}
          testID={`mealSubmit-${mealType}`}
        />
      )}
      <CardLink
        text={t('HomeMerova:nutritionCard.mealComponent.textBottom')}
        onPress={() => navigate(routes.NUTRITION_HELP)}
      />
      <BalancePlate width={220} />
    </>
  );
});

const styles = StyleSheet.create({
  editor: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch' },
  buttons: { flex: 1, gap: 36 },
});
