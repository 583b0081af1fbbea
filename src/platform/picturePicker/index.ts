import { chooseFile } from '../simulator/chooseFile';
import { requestPermission } from '../simulator/permissions';
import type { PickPicture } from './types';

const DEFAULT_SIZE = 512;

async function cropToSquare(file: File, size: number): Promise<string> {
  const image = await createImageBitmap(file);
  const side = Math.min(image.width, image.height);
  const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
  const [x, y] = [(image.width - side) / 2, (image.height - side) / 2];
  canvas.getContext('2d')?.drawImage(image, x, y, side, side, 0, 0, size, size);
  return canvas.toDataURL('image/jpeg', 0.8);
}

/** The browser's file chooser stands in for both the camera and the gallery. */
export const pickPicture: PickPicture = async (source, { size = DEFAULT_SIZE } = {}) => {
  if (!(await requestPermission(source === 'camera' ? 'camera' : 'photos'))) return { status: 'denied' };
  const file = await chooseFile('image/*');
  if (!file) return { status: 'cancelled' };
  const uri = await cropToSquare(file, size);
  return { status: 'picked', uri, base64: uri.slice(uri.indexOf(',') + 1), mimeType: 'image/jpeg' };
};
