import * as ImagePicker from 'expo-image-picker';
import type { PickPicture } from './types';

const options: ImagePicker.ImagePickerOptions = {
  mediaTypes: 'images',
  allowsEditing: true,
  aspect: [1, 1],
  quality: 0.4,
  base64: true,
};

export const pickPicture: PickPicture = async (source) => {
  // The system's own gallery picker needs no permission.
  if (source === 'camera' && !(await ImagePicker.requestCameraPermissionsAsync()).granted) return { status: 'denied' };
  const launch = source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync;
  const picture = (await launch(options)).assets?.[0];
  if (!picture?.base64) return { status: 'cancelled' };
  return { status: 'picked', uri: picture.uri, base64: picture.base64, mimeType: picture.mimeType ?? 'image/jpeg' };
};
