import { ImageManipulator } from 'expo-image-manipulator';
import { pickPicture } from '.';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: [{ uri: 'file:///crop', base64: 'large', mimeType: 'image/png' }] }),
}));

test('a picture is scaled only when a size is asked for', async () => {
  const saveAsync = async () => ({ uri: 'file:///scaled', base64: 'small' });
  const resize = jest.fn(() => ({ renderAsync: async () => ({ saveAsync }) }));
  Object.assign(ImageManipulator, { manipulate: () => ({ resize }) });

  expect(await pickPicture('gallery')).toMatchObject({ base64: 'large', mimeType: 'image/png' });
  expect(await pickPicture('gallery', { size: 200 })).toMatchObject({ base64: 'small', mimeType: 'image/jpeg' });
  expect(resize.mock.calls).toEqual([[{ width: 200, height: 200 }]]);
});
