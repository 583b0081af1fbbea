import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import type { PickPicture, Picture, RecoverPicture } from './types';

const JPEG = 'image/jpeg';
const PNG = 'image/png';
const GIF = 'image/gif';
const CROP: ImagePicker.ImagePickerOptions = { mediaTypes: 'images', aspect: [1, 1] };
const AS_CROPPED = { quality: 0.4, base64: true };

type Editor = ReturnType<typeof ImageManipulator.manipulate>;

async function save(editor: Editor, compress: number, format = SaveFormat.JPEG): Promise<Picture> {
  const image = await editor.renderAsync();
  const { uri, base64 } = await image.saveAsync({ format, compress, base64: true });
  return { uri, base64: readable(base64), mimeType: `image/${format}` };
}

/** The system's cropper takes a ratio but no size. */
const scale = (editor: Editor, size: number) => save(editor.resize({ width: size, height: size }), 0.8);

function readable(base64: string | null | undefined): string {
  if (!base64) throw new Error('The picture could not be read');
  return base64;
}

export const pickPicture: PickPicture = async (source, { isWhole, size, isRound } = {}) => {
  // The system's own gallery picker needs no permission.
  if (source === 'camera' && !(await ImagePicker.requestCameraPermissionsAsync()).granted) return { status: 'denied' };
  const launch = source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync;
  // Only Android's cropper can show a circle.
  const options = {
    ...CROP,
    allowsEditing: !isWhole,
    ...(!size && AS_CROPPED),
    ...(isRound && { shape: 'oval' as const }),
  };
  const cropped = (await launch(options)).assets?.[0];
  if (!cropped) return { status: 'cancelled' };
  if (size) return { status: 'picked', ...(await scale(ImageManipulator.manipulate(cropped.uri), size)) };
  const { uri, base64, mimeType = JPEG } = cropped;
  // The file of a whole photo tells where it was taken. One that moves would stand still.
  if (isWhole && mimeType !== GIF) {
    const format = mimeType === PNG ? SaveFormat.PNG : SaveFormat.JPEG;
    return { status: 'picked', ...(await save(ImageManipulator.manipulate(uri), AS_CROPPED.quality, format)) };
  }
  return { status: 'picked', uri, base64: readable(base64), mimeType };
};

export const recoverPicture: RecoverPicture = async ({ isWhole, size } = {}) => {
  const result = await ImagePicker.getPendingResultAsync();
  const taken = result && 'assets' in result ? result.assets?.[0] : undefined;
  if (!taken) return undefined;
  const editor = ImageManipulator.manipulate(taken.uri);
  if (!isWhole) {
    const { width, height } = await editor.renderAsync();
    const side = Math.min(width, height);
    editor.crop({ originX: (width - side) / 2, originY: (height - side) / 2, width: side, height: side });
  }
  return size ? scale(editor, size) : save(editor, AS_CROPPED.quality);
};
