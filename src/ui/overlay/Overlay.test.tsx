import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Text, TextInput } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { openPopups } from '@/navigation/openPopups';
import { guardedPlace, noteTouch } from '@/navigation/secondTap';
import { stayHere } from '@/navigation/stayHere';
import { phoneControls } from '@/platform/simulator/controls';
import { setUpApp } from '@test/setUpApp';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { Modal } from '../modals/Modal';
import { OverlayHost } from './OverlayHost';
import { PopupBoundary } from './PopupBoundary';
import { ShownAnywhere } from './screenInView';

jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<Record<string, undefined>>();

/** The names of the open popups. */
const open = observable.set<string>();
const onSeen = jest.fn();

function Seen() {
  useEffect(() => void onSeen(), []);
  return null;
}

const Popup = observer(function Popup({ name }: { name: string }) {
  return (
    <Modal isVisible={open.has(name)} onBackdropPress={() => open.delete(name)}>
      <Text>{name}</Text>
      <TextInput aria-label={`Field of ${name}`} />
      <PlatformTouchable aria-label={`Close ${name}`} onPress={() => open.delete(name)} />
    </Modal>
  );
});

// The upper popup stands first, so that the order of the key is not that of the tree.
const Auction = observer(() => (
  <>
    <Popup name="phone" />
    <Popup name="bid" />
    {open.has('news') && (
      <PopupBoundary>
        <Seen />
        <Popup name="news" />
      </PopupBoundary>
    )}
    <ShownAnywhere value>
      <Popup name="update" />
    </ShownAnywhere>
  </>
));
const Home = () => null;
const Events = () => <Popup name="filter" />;

const change = (work: () => unknown) => act(async () => void work());
const show = (name: string) => change(() => open.add(name));
const goToEvents = () => change(() => container.dispatch(StackActions.push('Events')));
const leaveScreen = () => change(() => container.dispatch(StackActions.pop()));
const pressBack = () => change(() => phoneControls.pressBack());

function expectInView(...names: string[]) {
  expect(screen.queryAllByText(/./).map(({ children }) => children[0])).toEqual(names.slice(-1));
  expect(openPopups.size).toBe(names.length);
}

beforeEach(async () => {
  setUpApp();
  open.clear();
  await render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 0, bottom: 0, left: 0, right: 0 },
      }}
    >
      <OverlayHost>
        <NavigationContainer ref={container}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Home" component={Home} />
            <Stack.Screen name="Auction" component={Auction} />
            <Stack.Screen name="Events" component={Events} />
          </Stack.Navigator>
        </NavigationContainer>
        <Popup name="no screen" />
      </OverlayHost>
    </SafeAreaProvider>,
  );
  await change(() => container.dispatch(StackActions.push('Auction')));
});

test('popups leave with their screen, and come back with what was typed, in their order', async () => {
  await show('bid');
  await show('phone');
  await fireEvent.changeText(screen.getByLabelText('Field of phone'), '050');
  expectInView('bid', 'phone');
  await goToEvents();
  expectInView();
  await pressBack();

  await show('filter');
  expectInView('filter');
  await pressBack();
  expectInView();

  await leaveScreen();
  expectInView('bid', 'phone');
  expect(screen.getByLabelText('Field of phone')).toHaveDisplayValue('050');
  await pressBack();
  expectInView('bid');
});

test('a popup that opens while its screen is covered waits, unseen, and goes if that is closed', async () => {
  await goToEvents();
  await show('news');
  await show('bid');
  expectInView();
  expect(onSeen).not.toHaveBeenCalled();

  await leaveScreen();
  expectInView('bid', 'news');
  expect(onSeen).toHaveBeenCalledTimes(1);
  await goToEvents();
  await change(() => container.dispatch(StackActions.popToTop()));
  expectInView();
});

test('what concerns the whole app shows on every screen and can be answered there, as can a popup outside of any', async () => {
  await show('update');
  await goToEvents();
  expectInView('update');
  await show('no screen');
  expectInView('update', 'no screen');
  await fireEvent.press(screen.getByLabelText('Close no screen'));
  await fireEvent.press(screen.getByLabelText('Close update'));
  expectInView();
});

test('whoever pressed the back key while something was being spent does not close its result unread', async () => {
  const { promise, resolve } = Promise.withResolvers<void>();
  const spending = stayHere(() => promise);
  await pressBack();
  resolve();
  await spending;
  await show('bid');
  await pressBack();
  expectInView('bid');
  await change(() => jest.advanceTimersByTime(1000));
  await pressBack();
  expectInView();
});

test('an impatient second tap neither answers nor dismisses the popup that the first has opened, and one further away does', async () => {
  noteTouch(50, 300);
  await show('bid');
  expect(guardedPlace.get()).toEqual({ x: 50, y: 300 });
  const tapBackdrop = (y: number) => {
    noteTouch(52, y);
    return change(() => fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true })));
  };
  await change(() => jest.advanceTimersByTime(900));
  await tapBackdrop(302);
  expectInView('bid');
  await change(() => jest.advanceTimersByTime(100));
  expect(guardedPlace.get()).toBeUndefined();
  await tapBackdrop(302);
  expectInView();

  await show('bid');
  await tapBackdrop(350);
  expectInView();

  await show('bid');
  await show('phone');
  await pressBack();
  await tapBackdrop(350);
  expectInView();
});
