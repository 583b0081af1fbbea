/*
 * Checks that the ring's angles and circle indexes agree in both directions, and that turns take
 * the shorter way.
 */
import { getAngle, getNearestCircle, getShortestTurn, NO_CIRCLE } from './ringAngles';

// Seven circles stand 45° apart, so each owns 22.5° to either side. At -23°, pastGap is 314.5, six
// whole steps, and 7 - 1 - 6 gives circle 0.
test.each([
  [0, NO_CIRCLE],
  [-22.5, NO_CIRCLE],
  [-23, 0],
  [22.5, 6],
  [45, 6],
  [-157.5, 2],
  [720 - 90, 1],
])('a ring of seven released at %d° chooses circle %d', (angle, index) => {
  expect(getNearestCircle(angle, 7)).toBe(index);
});

test('each circle of a minor’s ring is chosen where it comes to rest', () => {
  const indexes = [NO_CIRCLE, 0, 1, 2, 3, 4, 5];
  expect(indexes.map((index) => getNearestCircle(getAngle(index, 6), 6))).toEqual(indexes);
});

test.each([
  [6, 0, -90],
  [NO_CIRCLE, 4, 135],
  [NO_CIRCLE, 3, 180],
  [2, 2, 0],
])('from circle %d to %d the ring turns %d°', (from, to, turn) => {
  expect(getShortestTurn(getAngle(from, 7), getAngle(to, 7))).toBe(turn);
});
