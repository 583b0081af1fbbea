import { setClock, setUpMerova } from '@test/setUpMerova';
import { MEAL_TYPES } from './meals';
import { getIsAllowedToUpdateMealByTime, getMealComponentsOpenStateObject } from './mealWindows';
import { getProportionsSummaryText } from './portions';

const TODAY = { isShowingTodayData: true, isShowingYesterdayData: false, isAllowedToUpdateYesterdayMeal: false };

test.each([
  ['2026-01-01T23:30:00Z', [], []],
  ['2026-01-02T10:00:00.000Z', ['breakfast'], ['breakfast']],
  ['2026-01-02T10:00:00.001Z', ['lunch'], ['breakfast', 'lunch']],
  ['2026-06-17T15:01:00Z', ['dinner'], ['breakfast', 'lunch', 'dinner']],
])('at %s Israel’s clock expands %j and allows %j', (time, expanded, allowed) => {
  setUpMerova();
  setClock(Date.parse(time));
  expect(MEAL_TYPES.filter((meal) => getMealComponentsOpenStateObject(true)[meal])).toEqual(expanded);
  expect(MEAL_TYPES.filter((meal) => getIsAllowedToUpdateMealByTime(meal, TODAY, undefined))).toEqual(allowed);
});

test('the flag opens today’s meals early, but not yesterday’s', () => {
  setUpMerova();
  const flags = { isAllowedToUpdateMeal: true };
  expect(getIsAllowedToUpdateMealByTime('dinner', TODAY, flags)).toBe(true);
  expect(getIsAllowedToUpdateMealByTime('breakfast', { ...TODAY, isShowingYesterdayData: true }, flags)).toBe(false);
});

test.each([
  [{ proteins: 1, vegetables: 1, carbs: 1, fruits: 0 }, true, '33.3% carbs, 33.3% veggies and 33.3% protein?'],
  [{ proteins: 0, vegetables: 2, carbs: 0, fruits: 0 }, false, '100% veggies'],
])('the summary of %j', (meal, isToday, shares) => {
  setUpMerova();
  expect(getProportionsSummaryText(meal, isToday)).toBe(`Your plate was ${shares}`);
});
