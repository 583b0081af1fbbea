import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { findServedPicture } from '@/editions/served/findServed';
import { setUpApp } from '@test/setUpApp';
import { noteArrival } from './arrivals';
import { ServedPicture } from './ServedPicture';

test('a place keeps its size when its file turns out to be missing', async () => {
  setUpApp({ settings: { CONTENT_URL: 'https://content.example/' } });
  const picture = <ServedPicture isStandInSized name="depositDone" standIn={<View />} testID="place" />;
  const { unmount } = await render(picture);
  const size = screen.getByTestId('place').props.style;
  await act(async () => noteArrival(findServedPicture('depositDone').address ?? '', false));
  expect(screen.getByTestId('place')).toHaveStyle(size);

  await unmount();
  await render(picture);
  expect(screen.queryByTestId('place')).toBeNull();
});
