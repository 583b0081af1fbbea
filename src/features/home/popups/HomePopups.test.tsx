/*
 * Checks how the popup host of a home behaves: when it asks the home to load again, which of
 * several open popups it draws, and what it clears when the day ends. Each test sets up an app,
 * renders HomePopups with the props of quietHome and a small table of popups, then changes the
 * store, the connection or the set of open menus inside act. The results are read from the screen,
 * from the store or from the calls of onResume.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setConnectionUp } from '@/core/server/connection';
import { httpCall } from '@/core/server/httpCall';
import { DAY_MS } from '@/core/time';
import { askForNotifications } from '@/features/onboarding/askForNotifications';
import { openPopups } from '@/navigation/openPopups';
import { push } from '@/platform/push';
import { Overlay } from '@/ui/overlay/Overlay';
import { quietHome } from '@test/quietHome';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { HomePopups } from './HomePopups';

const GIFT = 'screens/giftCode/activateGiftCode';

test('a home loads again when a change got no answer, and when the connection is back', async () => {
  const { server } = setUpApp();
  // The reload sends a call of its own, so a reload without an answer could ask for the next one.
  const onResume = jest.fn(() => httpCall(GIFT, { giftCode: 'SENT BY THE HOME' }).catch(() => undefined));
  await renderPopup(<HomePopups {...quietHome} popups={{}} onResume={onResume} />);
  expect(onResume).not.toHaveBeenCalled();

  // The home's own calls may get no answer either, which must not send it round and round.
  server.fail(GIFT, 'drop');
  await act(() => httpCall(GIFT, { giftCode: 'GIFT' }).catch(() => undefined));
  expect(onResume).toHaveBeenCalledTimes(1);
  // Waits until the first reload has ended. While it runs, a returning connection would only mark
  // another load as due instead of starting one.
  await act(() => onResume.mock.results[0]?.value);

  // The connection comes back while a load waits for an answer that it will never get.
  const { promise: hanging, resolve: giveUp } = Promise.withResolvers<undefined>();
  onResume.mockReturnValueOnce(hanging);
  // The first return starts the second load, which hangs. The next return finds it under way and
  // only marks one more as due, so the count stays at 2 until the hanging load ends, and then
  // becomes 3.
  for (const isUp of [false, true, false, true]) await act(async () => setConnectionUp(isUp));
  expect(onResume).toHaveBeenCalledTimes(2);
  await act(async () => giveUp(undefined));
  expect(onResume).toHaveBeenCalledTimes(3);
});

test('home popups come one at a time, and none lies under a question of the phone', async () => {
  const { rootStore } = setUpApp({ phone: { permissions: { notifications: 'ask' } } });
  const { storeHome } = rootStore.screens;
  const isShown = (name: string) => screen.queryByText(name) !== null;
  // The order of the table matters: the host lists open popups in that order, so First would win
  // if both waited for a free turn.
  const [first, second] = ['isBmiPopupVisible', 'modalWalkingDayIsVisible'] as const;
  const popups = { [first]: () => <Text>First</Text>, [second]: () => <Text>Second</Text> };
  await renderPopup(<HomePopups {...quietHome} popups={popups} />);

  await act(async () => storeHome.showPopup(second));
  // Second already has its turn and keeps it while its flag is set, although First stands earlier
  // in the table.
  await act(async () => storeHome.showPopup(first));
  expect([isShown('First'), isShown('Second')]).toEqual([false, true]);
  await act(async () => storeHome.hidePopup(second));
  expect(isShown('First')).toBe(true);

  const { promise: answer, resolve } = Promise.withResolvers<boolean>();
  jest.spyOn(push, 'requestPermission').mockReturnValueOnce(answer);
  // Not awaited, because the promise settles only with the answer given further down.
  await act(async () => void askForNotifications(rootStore.userInfoStore));
  // While the phone asks, the host hands no open flags to the turn, so First goes away. Its flag
  // stays set, which is why the answer brings it back.
  expect(isShown('First')).toBe(false);
  await act(async () => resolve(true));
  expect(isShown('First')).toBe(true);
});

test('what concerns the whole app hides the popup of the home, which comes back after it', async () => {
  const { storeHome } = setUpApp().rootStore.screens;
  // Both cards stay mounted here, the lower one marked as covered. Overlay heeds that mark,
  // whereas a bare text would still be found.
  const drawCard = (name: string) => () => (
    <Overlay>
      <Text>{name}</Text>
    </Overlay>
  );
  const [own, terms] = ['isBmiPopupVisible', 'modalTermsAndConditionsIsVisible'] as const;
  await renderPopup(<HomePopups {...quietHome} popups={{ [own]: drawCard('Own'), [terms]: drawCard('Terms') }} />);
  const cards = () => screen.queryAllByText(/./).map(({ children }) => children[0]);

  await act(async () => storeHome.showPopup(own));
  await act(async () => storeHome.showPopup(terms));
  expect(cards()).toEqual(['Terms']);
  await act(async () => storeHome.hidePopup(terms));
  expect(cards()).toEqual(['Own']);
});

test('a popup of the home does not cover a menu that the user has opened, and comes once that is closed', async () => {
  const { storeHome } = setUpApp().rootStore.screens;
  await renderPopup(<HomePopups {...quietHome} popups={{ isBmiPopupVisible: () => <Text>BMI</Text> }} />);
  // The host looks only at the size of openPopups, so an empty object will do. The same object
  // must be deleted later.
  const menu = {};
  await act(async () => openPopups.add(menu));
  await act(async () => storeHome.showPopup('isBmiPopupVisible'));
  expect(screen.queryByText('BMI')).toBeNull();
  await act(async () => openPopups.delete(menu));
  expect(screen.queryByText('BMI')).not.toBeNull();
});

test('at midnight a home stops calling its steps today’s', async () => {
  const { storeHome } = setUpApp().rootStore.screens;
  storeHome.setDailySteps(4000);
  // Fake timers must be in place before the render, or the timer set on mounting would be a real
  // one and never be advanced.
  jest.useFakeTimers();
  await renderPopup(<HomePopups {...quietHome} popups={{}} />);
  // A whole day passes midnight whatever the hour: from 15:00 it comes after nine hours.
  await act(() => jest.advanceTimersByTimeAsync(DAY_MS));
  jest.useRealTimers();
  expect(storeHome.dailySteps).toBeUndefined();
});
