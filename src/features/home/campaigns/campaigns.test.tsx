/*
 * Checks the campaign popups across editions: which controls a server record gets, what is
 * reported, and that a popup without its record closes itself. `setUpApp` supplies the server
 * whose received calls are compared.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { ModalDunmaro } from './ModalDunmaro';
import { OnOpenModal } from './OnOpenModal';

/**
 * It has a route but no `fullImageSource`, so Merova and Tuslan draw it as a card.
 */
const RECORD = { reference: 'summer', source: { uri: 'https://pictures.example/a.png' }, buttonPressRoute: 'ARTICLES' };

test.each([
  ['MEROVA', { isPressable: false, seenReports: [{ onOpenModal: RECORD }] }],
  ['TUSLAN', { isPressable: true, seenReports: [] }],
] as const)('the server’s card in %s: %j', async (edition, { isPressable, seenReports }) => {
  const { server } = setUpApp({ edition });
  await renderPopup(<OnOpenModal onOpenModal={RECORD} onClose={() => {}} />);
  expect(screen.queryByTestId('popUpImage') !== null).toBe(isPressable);

  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  // The seen report goes out on mounting and this event only after the press, so waiting here
  // gives an unwanted report time to show up.
  await waitFor(() => expect(server.callsTo('addAnalyticsEvent')).toMatchObject([{ eventName: 'onOpenModalExit' }]));
  expect(server.callsTo('setUserSaw/onOpenModal')).toEqual(seenReports);
});

test.each([
  ['PENDRIX', true],
  ['CORVENA_ORG', false],
] as const)('in %s the button shows before the picture has loaded: %s', async (edition, isShown) => {
  setUpApp({ edition });
  await renderPopup(<OnOpenModal onOpenModal={{ ...RECORD, isWithOkButton: true }} onClose={() => {}} />);
  // No load event is fired in this test, so the screen is still in its state before loading.
  expect(screen.queryByTestId('imageModalOkBtn') !== null).toBe(isShown);
});

test.each([OnOpenModal, ModalDunmaro])('a popup whose record is gone clears its flag (%#)', async (Popup) => {
  setUpApp();
  const onClose = jest.fn();
  await renderPopup(<Popup onClose={onClose} />);
  expect(onClose).toHaveBeenCalled();
});
