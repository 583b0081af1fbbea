/*
 * Checks that a screen reader finds a name on the avatar button whether or not the user has a
 * picture.
 */
import { screen } from '@testing-library/react-native';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { CorvenaOrgHeader } from './CorvenaOrgHeader';

test.each([
  ['without a picture', '', 'Add a photo'],
  ['with one', 'https://files.example.com/noa.jpg', 'Personal details'],
])('the button on the picture has a name for a user %s', async (_title, userImageUrl, name) => {
  const { rootStore } = setUpApp({ edition: 'CORVENA_ORG' });
  // An empty address counts as no picture: the visible caption then names the button, and
  // otherwise its label does.
  rootStore.userInfoStore.userImageUrl = userImageUrl;
  await renderPopup(<CorvenaOrgHeader />);
  expect(screen.getByRole('button', { name })).toBeOnTheScreen();
});
