/*
 * Checks the terms entry of the update popups from the raised flag to the recorded confirmation,
 * with the other props of `HomePopups` filled in by `quietHome`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { quietHome } from '@test/quietHome';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { HomePopups } from '../popups/HomePopups';
import { updatePopups } from './updatePopups';

test('new terms can be read and confirmed, but not dismissed', async () => {
  const { rootStore, server, phone } = setUpApp();
  const { storeHome } = rootStore.screens;
  storeHome.setModalTermsAndConditionsIsVisible(true);
  await renderPopup(<HomePopups {...quietHome} popups={updatePopups} />);

  // A popup that closed here would make the next lookup throw, which is how the test notices a
  // dismissal.
  await fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await fireEvent.press(screen.getByText('Read the terms'));
  expect(phone.read().activity).toMatchObject([
    { kind: 'link', detail: expect.stringMatching(/terms-and-conditions$/) },
  ]);

  await fireEvent.press(screen.getByText('Accept the terms'));
  await waitFor(() => expect(screen.queryByText('Accept the terms')).toBeNull());
  // Exactly one call: neither the backdrop nor the link may confirm the terms.
  expect(server.callsTo('termsandcondition/confirm')).toHaveLength(1);
});
