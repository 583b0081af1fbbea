/*
 * Checks that the steps row depends on the steps record being there, not on its count: a record
 * with only a goal is enough.
 */
import { screen } from '@testing-library/react-native';
import { renderPopup } from '@test/renderPopup';
import { setUpMerova } from '@test/setUpMerova';
import { WeeklyStatus } from './WeeklyStatus';

test.each([
  [undefined, 0],
  [{ weeklyGoal: 45_000 }, 1],
])('with the record %j the week has %i row of steps', async (steps, rows) => {
  setUpMerova().store.steps = steps;
  await renderPopup(<WeeklyStatus />);
  expect(screen.queryAllByTestId('weeklyGoal-steps')).toHaveLength(rows);
});
