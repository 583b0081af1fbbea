/*
 * Checks that a second mount in the same script shows the start-up picture at once and then
 * reaches the home.
 */
import { cleanup, render, screen } from '@testing-library/react-native';
import { getCurrentRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settle, startApp } from '@test/screens/runningApp';
import { App } from './App';

test('whoever opens the app again after Android’s back key has closed it sees the start-up picture, and then the home', async () => {
  await startApp();
  // Unmounts the app but keeps module variables, as the back key does.
  await cleanup();
  await render(<App />);
  expect(screen.getByTestId('startup')).toBeVisible();
  await settle();
  expect(getCurrentRoute()).toBe(routes.HOME);
  expect(screen.getByTestId('home')).toBeVisible();
});
