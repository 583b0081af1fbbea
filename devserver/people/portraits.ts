import { type Gender, GENDER_FEMALE } from '@/core/user/gender';
import { pictureUrl, type Tone } from '../content/pictures';
import type { World } from '../world';

const WOMEN = ['woman', 'woman-curly-hair', 'woman-red-hair'];
const MEN = ['man-beard', 'man', 'man-curly-hair'];
const SKINS = ['light', 'medium'];
const GROUNDS: Tone[] = ['sky', 'peach', 'mint', 'lilac', 'rose'];

/** The picture of the person at this place in an organisation. Every seventh has none, the demo member first. */
export function portraitOf(world: World, index: number, gender: Gender): string | undefined {
  if (index % 7 === 0) return undefined;
  const faces = gender === GENDER_FEMALE ? WOMEN : MEN;
  const face = faces[Math.floor(index / 2) % faces.length];
  const skin = SKINS[Math.floor(index / 3) % SKINS.length];
  return pictureUrl(world, { of: `${face}-${skin}`, tone: GROUNDS[index % GROUNDS.length] });
}
