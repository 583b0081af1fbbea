import { ImageManipulator } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { pickPicture, recoverPicture } from '.';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(async () => ({
    assets: [{ uri: 'file:///crop', base64: 'large', mimeType: 'image/png' }],
  })),
  getPendingResultAsync: jest.fn(async () => null),
}));

function editPictures() {
  const editor = {
    crop: jest.fn().mockReturnThis(),
    resize: jest.fn().mockReturnThis(),
    renderAsync: async () => ({
      width: 4000,
      height: 3000,
      saveAsync: async () => ({ uri: 'file:///edited', base64: 'small' }),
    }),
  };
  Object.assign(ImageManipulator, { manipulate: () => editor });
  return editor;
}

test('a picture is scaled only when a size is asked for, and not cropped when it is wanted whole', async () => {
  const { resize } = editPictures();
  expect(await pickPicture('gallery')).toMatchObject({ base64: 'large', mimeType: 'image/png' });
  expect(await pickPicture('gallery', { size: 200 })).toMatchObject({ base64: 'small', mimeType: 'image/jpeg' });
  expect(resize.mock.calls).toEqual([[{ width: 200, height: 200 }]]);
  const whole = await pickPicture('gallery', { isWhole: true });
  // The library's file has everything that the camera noted, such as the place.
  expect(whole).toMatchObject({ uri: 'file:///edited', mimeType: 'image/png' });
  expect(resize).toHaveBeenCalledTimes(1);
  const { calls } = jest.mocked(ImagePicker.launchImageLibraryAsync).mock;
  expect(calls.map(([options]) => options?.allowsEditing)).toEqual([true, true, false]);
});

test('the picture of a camera that outlived the app is there once, and its middle is taken', async () => {
  const { crop, resize } = editPictures();
  expect(await recoverPicture()).toBeUndefined();
  const pending = { canceled: false, assets: [{ uri: 'file:///taken', width: 4000, height: 3000 }] } as const;
  jest.mocked(ImagePicker.getPendingResultAsync).mockResolvedValueOnce(pending as never);
  expect(await recoverPicture({ size: 480 })).toEqual({
    uri: 'file:///edited',
    base64: 'small',
    mimeType: 'image/jpeg',
  });
  expect(crop.mock.calls).toEqual([[{ originX: 500, originY: 0, width: 3000, height: 3000 }]]);
  expect(resize.mock.calls).toEqual([[{ width: 480, height: 480 }]]);
});
