import { chooseFile } from '../simulator/chooseFile';
import { type PickFile, UNKNOWN_MIME_TYPE } from './types';

export const pickFile: PickFile = async () => {
  const file = await chooseFile();
  return file && { uri: URL.createObjectURL(file), name: file.name, mimeType: file.type || UNKNOWN_MIME_TYPE };
};
