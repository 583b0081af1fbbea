import { chooseFile } from '../simulator/chooseFile';
import { requestPermission } from '../simulator/permissions';
import { changePhone, readPhone } from '../simulator/state';
import type { CropOptions, PickPicture, Picture, RecoverPicture } from './types';

const DEFAULT_SIZE = 512;

async function draw(file: Blob, { isWhole, size = DEFAULT_SIZE }: CropOptions): Promise<Picture> {
  const image = await createImageBitmap(file);
  const side = Math.min(image.width, image.height);
  const [width, height] = isWhole ? [image.width, image.height] : [side, side];
  const canvas = document.createElement('canvas');
  Object.assign(canvas, isWhole ? { width, height } : { width: size, height: size });
  const [x, y] = [(image.width - width) / 2, (image.height - height) / 2];
  canvas.getContext('2d')?.drawImage(image, x, y, width, height, 0, 0, canvas.width, canvas.height);
  const uri = canvas.toDataURL('image/jpeg', 0.8);
  return { uri, base64: uri.slice(uri.indexOf(',') + 1), mimeType: 'image/jpeg' };
}

/** The browser's file chooser stands in for both the camera and the gallery. */
export const pickPicture: PickPicture = async (source, crop = {}) => {
  if (!(await requestPermission(source === 'camera' ? 'camera' : 'photos'))) return { status: 'denied' };
  const file = await chooseFile('image/*');
  if (!file) return { status: 'cancelled' };
  return { status: 'picked', ...(await draw(file, crop)) };
};

export const recoverPicture: RecoverPicture = async (crop = {}) => {
  const { lostPicture } = readPhone();
  if (!lostPicture) return undefined;
  changePhone({ lostPicture: null });
  return draw(await (await fetch(lostPicture)).blob(), crop);
};
