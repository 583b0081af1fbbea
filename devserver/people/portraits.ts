import { type Gender, GENDER_FEMALE } from '@/core/user/gender';
import { pictureUrl, type Tone } from '../content/pictures';
import type { World } from '../world';

// Picked by eye: in a leaderboard's small circles, hair and skin of one tone run together.
const WOMEN = [
  'woman-light',
  'woman-red-hair-light',
  'woman-medium',
  'woman-curly-hair-light',
  'woman-medium-light',
  'woman-light',
  'woman-with-headscarf-medium-light',
  'woman-white-hair-medium',
  'woman-curly-hair-medium-dark',
  'woman-curly-hair-medium',
  'woman-blonde-hair-light',
  'woman-with-headscarf-medium',
];
const MEN = [
  'man-light',
  'man-beard-medium',
  'man-red-hair-light',
  'man-medium-light',
  'man-curly-hair-light',
  'man-bald-medium-light',
  'man-beard-light',
  'man-medium-dark',
  'man-curly-hair-medium',
  'man-beard-medium-light',
  'man-medium',
  'man-white-hair-medium',
];
const GROUNDS: Tone[] = ['sky', 'peach', 'mint', 'lilac', 'rose'];

/** The picture of the person at this place in an organisation. Every seventh has none, the demo member first. */
export function portraitOf(world: World, index: number, gender: Gender): string | undefined {
  if (index % 7 === 0) return undefined;
  const faces = gender === GENDER_FEMALE ? WOMEN : MEN;
  const face = faces[Math.floor(index / 2) % faces.length];
  return face && pictureUrl(world, { of: face, tone: GROUNDS[index % GROUNDS.length] });
}
