import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type PickFile, UNKNOWN_MIME_TYPE } from './types';

const PHOTO = /^image\/(jpe?g|hei[cf])$/;

export const pickFile: PickFile = async () => {
  const file = (await getDocumentAsync()).assets?.[0];
  if (!file) return undefined;
  const { uri, name, mimeType = UNKNOWN_MIME_TYPE } = file;
  if (!PHOTO.test(mimeType)) return { uri, name, mimeType };
  // A photo tells where it was taken, unless it is drawn anew.
  const photo = await ImageManipulator.manipulate(uri).renderAsync();
  const drawn = await photo.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
  return { uri: drawn.uri, name: name.replace(/\.hei[cf]$/i, '.jpg'), mimeType: 'image/jpeg' };
};
