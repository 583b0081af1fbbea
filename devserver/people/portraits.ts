import { type Gender, GENDER_FEMALE } from '@/core/user/gender';
import { pictureUrl, type Tone } from '../content/pictures';
import type { World } from '../world';

const WOMEN = ['woman', 'woman-curly-hair', 'woman-red-hair', 'woman-blonde-hair'];
const MEN = ['man-beard', 'man', 'man-curly-hair', 'man-bald'];
const SKINS = ['medium-light', 'medium', 'light'];
const GROUNDS: Tone[] = ['sky', 'peach', 'mint', 'lilac', 'rose'];

/** The picture of the person at this place in an organisation. Every seventh has none, the demo member first. */
export function portraitOf(world: World, index: number, gender: Gender): string | undefined {
  if (index % 7 === 0) return undefined;
  const faces = gender === GENDER_FEMALE ? WOMEN : MEN;
  const face = faces[Math.floor(index / 2) % faces.length];
  return pictureUrl(world, { of: `${face}-${SKINS[index % SKINS.length]}`, tone: GROUNDS[index % GROUNDS.length] });
}
