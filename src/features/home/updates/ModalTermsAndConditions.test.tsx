/*
 * Drives the terms popup through its whole life against the test app's fake server and phone:
 * raise the flag, try to dismiss, read the terms, accept. The presses build on each other, so
 * their order matters.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OverlayHost } from '@/ui/overlay/OverlayHost';
import { setUpApp } from '@test/setUpApp';
import { HomePopups } from '../popups/HomePopups';
import { updatePopups } from './updatePopups';

const NO_INSETS = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, bottom: 0, left: 0, right: 0 } };

test('new terms can be read and confirmed, but not dismissed', async () => {
  const { rootStore, server, phone } = setUpApp();
  const { storeHome } = rootStore.screens;
  storeHome.setModalTermsAndConditionsIsVisible(true);
  await render(
    <SafeAreaProvider initialMetrics={NO_INSETS}>
      <OverlayHost>
        <HomePopups popups={updatePopups} />
      </OverlayHost>
    </SafeAreaProvider>,
  );

  // There is no separate check that the popup survived this press: if it had closed, looking up
  // the link on the next line would throw.
  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await fireEvent.press(screen.getByText('Read the terms'));
  // An array in `toMatchObject` must match in length too, so this also proves that nothing else
  // was recorded before the link.
  expect(phone.read().activity).toMatchObject([
    { kind: 'link', detail: expect.stringMatching(/terms-and-conditions$/) },
  ]);

  await fireEvent.press(screen.getByText('Accept the terms'));
  // The popup goes away asynchronously after the press, hence the wait.
  await waitFor(() => expect(screen.queryByText('Accept the terms')).toBeNull());
  expect(server.callsTo('termsandcondition/confirm')).toHaveLength(1);
});
