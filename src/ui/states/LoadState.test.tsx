/*
 * Checks that `LoadState` offers a retry when a load succeeds with undefined, instead of handing
 * that to the function that draws the content.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Load } from '@/core/state/Load';
import { setUpApp } from '@test/setUpApp';
import { LoadState } from './LoadState';

test('a success that brought nothing can be tried again', async () => {
  setUpApp();
  const load = new Load('test', async (): Promise<string | undefined> => undefined);
  await load.run();
  await render(<LoadState load={load}>{(data) => <Text>{data}</Text>}</LoadState>);
  expect(screen.getByRole('button', { name: 'Try again' })).toBeVisible();
});
