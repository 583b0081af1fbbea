/*
 * Renders a sideways `List` right to left with mocked measuring, and checks which cards report
 * being seen and when the next page is asked for. Each step first sets the geometry through
 * `measureAt`, then advances the fake clock so that the watching timers look again. The measuring
 * mocks are shared by both tests, so a new position must be set before time moves on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, I18nManager, Platform, ScrollView, Text } from 'react-native';

jest.useFakeTimers();
// Read as the app's modules load.
I18nManager.isRTL = true;
/**
 * Required here and not imported: imports run before the assignment above, so these modules would
 * load while `isRTL` was still unset.
 */
const { renderPopup } = require('@test/renderPopup') as typeof import('@test/renderPopup');
const { EachTimeSeen } = require('./EachTimeSeen') as typeof import('./EachTimeSeen');
const { List } = require('./List') as typeof import('./List');
const native = require('@react-native/jest-preset/jest/MockNativeMethods').default;

const PHONE = Dimensions.get('window').width;
const CARD = PHONE / 2;
const CARDS = [0, 1, 2, 3, 4, 5, 6, 7];
const ROW = CARDS.length * CARD;
/**
 * Equals the width of `endMarker` in List.tsx.
 */
const END_MARKER = 120;
const BELOW_THE_SCREEN = 5000;

/** Measures as React Native does: it takes an iPhone's offset, which counts from the right end, for one from the left. */
function measureAt(moved: number, { top = 300, width = ROW } = {}) {
  // With a 400 wide window the row is 1600 wide. Unmoved, its content starts at 0 on an iPhone and
  // at -1200 elsewhere, so card 0 measures at 1400 or 200. `measure` in onScreen.ts turns the 1400
  // into 0 + 400 + 0 - 1600 + 1400 = 200.
  const contentX = Platform.OS === 'ios' ? -moved : moved + PHONE - width;
  type Tell = (x: number, y: number, width: number, height: number) => void;
  native.measureInWindow.mockImplementation(function (this: { props: { testID?: string } }, tell: Tell) {
    const { testID } = this.props;
    // Views are told apart by `testID`: the row, the numbered cards, and the end marker, which has
    // none and lies at the content's left end.
    if (testID === 'row') tell(0, top, PHONE, 200);
    else if (testID === undefined) tell(contentX, top, END_MARKER, 200);
    else tell(contentX + width - (Number(testID) + 1) * CARD, top, CARD, 200);
  });
  const content = { measureInWindow: (tell: Tell) => tell(contentX, top, width, 200) };
  (ScrollView as unknown as { prototype: { getInnerViewRef: jest.Mock } }).prototype.getInnerViewRef.mockReturnValue(
    content,
  );
}

test('right to left, only the cards on the screen count as seen, and the next page is asked for at the end', async () => {
  const [seen, loadMore] = [jest.fn(), jest.fn()];
  measureAt(0);
  await renderPopup(
    <List
      horizontal
      testID="row"
      data={CARDS}
      onEndReached={loadMore}
      renderItem={({ item }) => (
        <EachTimeSeen testID={String(item)} onSeen={() => seen(item)}>
          <Text>{item}</Text>
        </EachTimeSeen>
      )}
    />,
  );
  const row = screen.getByTestId('row');
  const contentSize = { width: ROW, height: 200 };
  const layoutMeasurement = { width: PHONE, height: 200 };
  await fireEvent(row, 'layout', { nativeEvent: { layout: layoutMeasurement } });
  await fireEvent(row, 'contentSizeChange', ROW, 200);
  // Long enough for two looks at the 500 ms interval of onScreen.ts.
  const look = () => act(async () => jest.advanceTimersByTime(1100));
  await look();
  expect(seen.mock.calls).toEqual([[0], [1]]);
  expect(loadMore).not.toHaveBeenCalled();

  // Cleared so that the next check counts just the cards seen after the scroll.
  seen.mockClear();
  const moved = ROW - PHONE;
  measureAt(moved);
  // On an iPhone the expected cards come out only if offset 0 is read as moved by `ROW - PHONE`.
  await fireEvent.scroll(row, { nativeEvent: { contentOffset: { x: 0, y: 0 }, contentSize, layoutMeasurement } });
  await look();
  expect(seen.mock.calls).toEqual([[6], [7]]);
  expect(loadMore).toHaveBeenCalledTimes(1);
});

test('a short row asks for its next page when it shows, and after a failure when it shows again', async () => {
  const loadMore = jest.fn();
  const lookAt = async (top: number) => {
    measureAt(0, { top, width: PHONE });
    await act(async () => jest.advanceTimersByTime(1100));
  };
  await renderPopup(
    <List
      horizontal
      testID="row"
      data={CARDS.slice(0, 2)}
      onEndReached={loadMore}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  const row = screen.getByTestId('row');
  await fireEvent(row, 'layout', { nativeEvent: { layout: { width: PHONE, height: 200 } } });
  await fireEvent(row, 'contentSizeChange', PHONE, 200);
  await lookAt(BELOW_THE_SCREEN);
  expect(loadMore).not.toHaveBeenCalled();
  // The data stays at two items, as after a failed page, so the marker keeps its key and the
  // second request can come only from its showing again.
  for (const top of [300, BELOW_THE_SCREEN, 300]) await lookAt(top);
  expect(loadMore).toHaveBeenCalledTimes(2);
});
