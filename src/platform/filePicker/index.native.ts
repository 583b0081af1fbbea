import { getDocumentAsync } from 'expo-document-picker';
import { type PickFile, UNKNOWN_MIME_TYPE } from './types';

export const pickFile: PickFile = async () => {
  const file = (await getDocumentAsync()).assets?.[0];
  return file && { uri: file.uri, name: file.name, mimeType: file.mimeType ?? UNKNOWN_MIME_TYPE };
};
