import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import type { PickPicture } from './types';

const JPEG = 'image/jpeg';
const CROP: ImagePicker.ImagePickerOptions = { mediaTypes: 'images', allowsEditing: true, aspect: [1, 1] };
const AS_CROPPED = { quality: 0.4, base64: true };

/** The system's cropper takes a ratio but no size. */
async function resize(uri: string, size: number) {
  const image = await ImageManipulator.manipulate(uri).resize({ width: size, height: size }).renderAsync();
  return { ...(await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.8, base64: true })), mimeType: JPEG };
}

export const pickPicture: PickPicture = async (source, { size, isRound } = {}) => {
  // The system's own gallery picker needs no permission.
  if (source === 'camera' && !(await ImagePicker.requestCameraPermissionsAsync()).granted) return { status: 'denied' };
  const launch = source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync;
  // Only Android's cropper can show a circle.
  const options = { ...CROP, ...(!size && AS_CROPPED), ...(isRound && { shape: 'oval' as const }) };
  const cropped = (await launch(options)).assets?.[0];
  if (!cropped) return { status: 'cancelled' };
  const { uri, base64, mimeType } = size ? await resize(cropped.uri, size) : cropped;
  if (!base64) throw new Error('The picked picture could not be read');
  return { status: 'picked', uri, base64, mimeType: mimeType ?? JPEG };
};
