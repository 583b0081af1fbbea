import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SwipePager } from './SwipePager';

jest.useFakeTimers();
// The mock keeps `tabIndex` from what a phone makes of it.
jest.mock('react-native/Libraries/Components/View/View', () =>
  jest.requireActual('react-native/Libraries/Components/View/View'),
);

const inView = { isFocused: () => true, addListener: () => () => {} } as unknown as NavigationProp<ParamListBase>;

async function draw(onIndexChange = jest.fn()) {
  await render(
    <NavigationContext value={inView}>
      <GestureHandlerRootView>
        <SwipePager
          items={['10% off', '20% off']}
          renderItem={(text) => <Text>{text}</Text>}
          index={0}
          onIndexChange={onIndexChange}
          accessibilityLabel="Coupons"
          autoAdvanceAfter={5000}
        />
      </GestureHandlerRootView>
    </NavigationContext>,
  );
  return onIndexChange;
}

test('TalkBack reads the texts of a slide: nothing around them takes its cursor', async () => {
  await draw();
  const around = [];
  for (let view = screen.getByText('10% off').parent; view; view = view.parent) around.push(view.props);
  const isStop = around.map((props) => !!(props.accessible || props.focusable || props.accessibilityLabel));
  expect(isStop).not.toContain(true);
});

test('slides that change by themselves wait while a screen reader is on', async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  const onIndexChange = await draw();
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(onIndexChange).not.toHaveBeenCalled();

  const [, tell] = jest.mocked(AccessibilityInfo.addEventListener).mock.lastCall!;
  await act(async () => (tell as (isOn: boolean) => void)(false));
  await act(async () => jest.advanceTimersByTime(5000));
  expect(onIndexChange).toHaveBeenCalledWith(1);
});

test('slides that change by themselves wait while a keyboard’s focus is on one', async () => {
  const onIndexChange = await draw();
  await fireEvent(screen.getByText('10% off'), 'focus');
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(onIndexChange).not.toHaveBeenCalled();

  await fireEvent(screen.getByText('10% off'), 'blur');
  await act(async () => jest.advanceTimersByTime(5000));
  expect(onIndexChange).toHaveBeenCalledWith(1);
});
