import { act, render, screen } from '@testing-library/react-native';
import { setConnectionUp } from '@/core/server/connection';
import { isIos } from '@/platform/device';
import { Avatar } from '../cards/Avatar';
import { CommonImage } from './CommonImage';

const mockLoad = jest.fn();
/** Loads when it is mounted, and when it is given another address. */
function MockImage({ source, onError }: { source: { uri: string }; onError: (event: { error: string }) => void }) {
  const { useEffect, createElement } = require('react') as typeof import('react');
  useEffect(() => void mockLoad(source.uri), [source.uri]);
  return createElement('Image', { testID: 'picture', onError });
}
jest.mock('expo-image', () => ({ Image: MockImage }));

const BROKEN_OFF = 'The network connection was lost.';
const MISSING = isIos()
  ? 'Download marked as failed because of invalid response status code 404'
  : 'Failed to load resource\nThere was 1 root cause:\ncom.bumptech.glide.load.HttpException(, status code: 404)';

async function loseAndReconnect(error: string) {
  await act(async () => {
    setConnectionUp(false);
    screen.getByTestId('picture', { includeHiddenElements: true }).props.onError({ error });
  });
  await act(async () => setConnectionUp(true));
}

beforeEach(() => mockLoad.mockClear());

test('a picture whose download broke off is asked for until it comes, by Android itself', async () => {
  await render(<CommonImage source={{ uri: 'shop.png' }} />);
  await loseAndReconnect(BROKEN_OFF);
  await loseAndReconnect(BROKEN_OFF);
  await loseAndReconnect(MISSING);
  expect(mockLoad).toHaveBeenCalledTimes(isIos() ? 3 : 1);
});

test('a face whose download broke off is asked for again, and a missing one gives way for good', async () => {
  await render(<Avatar name="Noa" uri="noa.png" fallback={{ uri: 'anyone.png' }} />);
  await loseAndReconnect(BROKEN_OFF);
  await loseAndReconnect(MISSING);
  expect(mockLoad.mock.calls.flat()).toEqual(['noa.png', 'anyone.png', 'noa.png', 'anyone.png']);
});
