import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator } from 'expo-image-manipulator';
import { pickFile } from '.';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));

test.each([
  ['route.pdf', 'application/pdf', { uri: 'file:///chosen', name: 'route.pdf', mimeType: 'application/pdf' }],
  ['home.HEIC', 'image/heic', { uri: 'file:///drawn', name: 'home.jpg', mimeType: 'image/jpeg' }],
])('%s does not tell where it was made', async (name, mimeType, expected) => {
  const saveAsync = async () => ({ uri: 'file:///drawn' });
  Object.assign(ImageManipulator, { manipulate: () => ({ renderAsync: async () => ({ saveAsync }) }) });
  const assets = [{ uri: 'file:///chosen', name, mimeType, lastModified: 0 }];
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets });
  expect(await pickFile()).toEqual(expected);
});
