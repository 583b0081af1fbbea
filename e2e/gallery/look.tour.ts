/*
 * Photographs gallery pages, each opened by its name and shot once its first section is on screen;
 * an entry can narrow a page to certain languages by spreading it.
 */
import { EDITIONS, type Edition } from '@/platform/settings/types';
import { tour, type TourStop } from '../support/tour';

const galleryPage = (name: string, firstSection: string, editions: Edition[]): TourStop => ({
  name,
  editions,
  open: { gallery: name },
  async visit({ app, shot }) {
    await app.id(firstSection).waitFor();
    await shot(name);
  },
});

tour('look', [
  galleryPage('look', 'Palettes and logos', ['PENDRIX', 'MEROVA']),
  { ...galleryPage('pictures', "The client's set", [...EDITIONS]), languages: ['he'] },
  { ...galleryPage('effects', 'Animations', ['PENDRIX']), languages: ['en'] },
]);
