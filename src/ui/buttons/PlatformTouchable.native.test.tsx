/*
 * Drives the real touch area by calling its responder handlers with made-up touches, since what
 * matters here is where the finger is and when. One group checks that small movements still press
 * and large ones do not, also in a right-to-left row. The other checks that impatient taps on a
 * final button do not press the action that has taken its place. There noteTouch has to come
 * before each Grant, because the guard compares touches it was told of.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Platform, ScrollView, Text } from 'react-native';
import { forgetTouch, noteTouch } from '@/navigation/secondTap';
import { createRootStore } from '@/shell/RootStore';
import { PlatformTouchable } from './PlatformTouchable';

// FirstSecond holds its button back with a timeout, which the last test moves on by hand.
jest.useFakeTimers();
jest.mock('@/platform/layoutDirection', () => ({ layoutDirection: { isRtl: true, rootProps: {} } }));
// Puts the real ScrollView in place of a mock, so that the touch area is tested inside the real
// component.
jest.mock('react-native/Libraries/Components/ScrollView/ScrollView', () =>
  jest.requireActual('react-native/Libraries/Components/ScrollView/ScrollView'),
);

const WIDTH = 170;

/** Straight to the button, as the phone may not have drawn its latest style. `left` is where React Native finds it. */
function send(event: 'Grant' | 'Move' | 'Release', pageX: number, left: number) {
  const touch = { pageX, pageY: 420, identifier: 1, timestamp: 1 };
  return act(async () =>
    screen.getByRole('button').props[`onResponder${event}`]({
      currentTarget: { measure: (tell: (...frame: number[]) => void) => tell(0, 0, WIDTH, 200, left, 400) },
      persist() {},
      nativeEvent: { ...touch, touches: [touch], changedTouches: [touch] },
    }),
  );
}

/**
 * The frame stays at the same left from grant to release; just the finger moves.
 */
async function slide(left: number, from: number, to: number) {
  await send('Grant', from, left);
  await send('Move', to, left);
  await send('Release', to, left);
}

// Eight cards, 14 apart, on a phone of 390.
const [ROW, PHONE, STEP] = [1472, 390, 184];

test.each([
  ['first', 0, 0],
  ['last', 7, ROW - PHONE],
])('right to left, a tap whose finger moves by a hair opens the %s card of a row', async (_title, index, scrolled) => {
  const onPress = jest.fn();
  await render(
    <ScrollView horizontal>
      <PlatformTouchable onPress={onPress}>
        <Text>Coupon</Text>
      </PlatformTouchable>
    </ScrollView>,
  );
  // Cards are 170 wide with 14 between them and 7 at either end: 8 × 170 + 7 × 14 + 14 = 1472. The
  // first starts at 1472 - 7 - 170 = 1295 and is seen at 1295 - 1082 = 213, so its middle is 298.
  // The last starts at 7, is scrolled by 1082 and seen at 7, with its middle at 92. The iOS branch
  // reports 1295 and -1075 for the two, far from the finger, and the tap must count all the same.
  const left = ROW - 7 - WIDTH - index * STEP;
  const seen = left - (ROW - PHONE - scrolled);
  const middle = seen + WIDTH / 2;
  // React Native takes an iPhone's offset, which counts from the right end, for one from the left.
  await slide(Platform.OS === 'ios' ? left - scrolled : seen, middle, middle + 0.3);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('whoever slides off a button of a page does not press it', async () => {
  const onPress = jest.fn();
  await render(
    <ScrollView>
      <PlatformTouchable onPress={onPress}>
        <Text>Buy</Text>
      </PlatformTouchable>
    </ScrollView>,
  );
  // The button spans 20 to 190, so 300 lies 110 beyond its edge. The second slide ends at 110,
  // still inside, and shows that the distance was what stopped the first.
  await slide(20, 100, 300);
  expect(onPress).not.toHaveBeenCalled();
  await slide(20, 100, 110);
  expect(onPress).toHaveBeenCalledTimes(1);
});

const drawFinal = (name: string, onPress: () => void) => (
  <PlatformTouchable isFinal={name} onPress={onPress}>
    <Text>{name}</Text>
  </PlatformTouchable>
);

async function putFingerDown() {
  noteTouch(100, 420);
  await send('Grant', 100, 20);
}

test.each(['before', 'after'])(
  'a second tap on “Start race” that begins %s the button has changed does not end the race',
  async (moment) => {
    // The record of touches outlives a test, so taps of an earlier case must not count as the
    // first of a pair.
    forgetTouch();
    createRootStore();
    const [start, end] = [jest.fn(), jest.fn()];
    await render(drawFinal('Start race', start));
    await putFingerDown();
    await send('Release', 100, 20);
    expect(start).toHaveBeenCalledTimes(1);

    // Here the finger lands on “Start race” and lifts when the button already reads “End race”; in
    // the other case it lands on the new one.
    if (moment === 'before') await putFingerDown();
    // The same touch area stays mounted with a new name, and FirstSecond, keyed by that name,
    // starts its wait afresh.
    await screen.rerender(drawFinal('End race', end));
    if (moment === 'after') await putFingerDown();
    await send('Release', 100, 20);
    expect(end).not.toHaveBeenCalled();
    expect(start).toHaveBeenCalledTimes(1);
  },
);

test('a whole row of taps on “Start race” does not end the race, and one after a pause does', async () => {
  forgetTouch();
  createRootStore();
  const end = jest.fn();
  await render(drawFinal('Start race', jest.fn()));
  await putFingerDown();
  await send('Release', 100, 20);
  await screen.rerender(drawFinal('End race', end));
  // Three taps follow at 600 ms each, every one soon enough to continue the row, and the fourth
  // comes after 1100 ms. The check at the head of each round covers the taps before it.
  for (const pause of [600, 600, 600, 1100]) {
    expect(end).not.toHaveBeenCalled();
    await act(async () => jest.advanceTimersByTime(pause));
    await putFingerDown();
    await send('Release', 100, 20);
  }
  expect(end).toHaveBeenCalledTimes(1);
});
