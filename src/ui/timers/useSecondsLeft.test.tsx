/*
 * Runs the hook in a real tab navigator, to check what it draws and what it reports while its
 * screen is out of view. The clock's screen stays mounted behind the other tab, so its interval
 * keeps running.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { MINUTE_MS } from '@/core/time';
import { useSecondsLeft } from './useSecondsLeft';

type Routes = { clock: undefined; other: undefined };

const NOW = Date.parse('2026-03-01T10:00:00Z');
const Tabs = createBottomTabNavigator<Routes>();
const reported = jest.fn();

const Clock = () => <Text testID="clock">{useSecondsLeft({ timerEndAt: NOW + MINUTE_MS }, reported)}</Text>;

afterEach(() => jest.useRealTimers());

test('a timer out of view goes on reporting, is right at once on return, and draws only its end', async () => {
  jest.useFakeTimers({ now: NOW });
  const navigation = createNavigationContainerRef<Routes>();
  await render(
    <NavigationContainer ref={navigation}>
      <Tabs.Navigator tabBar={() => null} screenOptions={{ headerShown: false }}>
        <Tabs.Screen name="clock" component={Clock} />
        <Tabs.Screen name="other" component={View} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  // A screen behind another tab counts as hidden, and the query would skip it without this option.
  const clock = () => screen.getByTestId('clock', { includeHiddenElements: true });

  await act(() => navigation.navigate('other'));
  await act(() => jest.advanceTimersByTime(10_000));
  // The text stays at the 60 it had when the screen was left, while the callback has already
  // reached 50.
  expect(clock()).toHaveTextContent('60');
  expect(reported).toHaveBeenLastCalledWith(50);

  // Focus alone redraws the time; no tick passes before the check.
  await act(() => navigation.navigate('clock'));
  expect(clock()).toHaveTextContent('50');

  // The remaining 50 seconds run out unseen, and a finished timer draws its 0 even so.
  await act(() => navigation.navigate('other'));
  await act(() => jest.advanceTimersByTime(50_000));
  expect(clock()).toHaveTextContent('0');
});
