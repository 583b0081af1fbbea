/*
 * Checks how a served picture is resolved: the app is set up for an edition and a language, then
 * the resulting address and ratio are compared with a table of expected files. The last test
 * guards the tables themselves, since pictures are looked up by name alone.
 */
import type { Edition } from '@/platform/settings/types';
import type { Language } from '@devserver/localized';
import { setUpApp } from '@test/setUpApp';
import { servedAreas, servedPictures, type ServedPictureName } from './all';
import { findServedPicture } from './findServed';

/**
 * Ends with a slash because the address is this value and the path simply joined, with nothing put
 * between them.
 */
const CONTENT_URL = 'https://content.example.com/';

// oxfmt-ignore
const cases: [ServedPictureName, Edition, Language, string | undefined, number][] = [
  ['balancedPlate', 'MEROVA', 'en', 'Merova/balance-plate-heb.png', 1.356],
  ['balancedPlate', 'MEROVA', 'ar', 'Merova/balance-plate-arb-1.png', 1.356],
  ['watches', 'PENDRIX', 'he', 'assets/smart_watch_main_image_1.png', 1.31],
  ['watches', 'HALVREN', 'he', 'smart_watch_halvren_image.png', 1.31],
  ['watches', 'MEROVA', 'he', undefined, 1.31],
  ['giftCode', 'CORVENA_ORG', 'en', 'corvena_org/corvena_gift_main_image.png', 1.4418],
  ['moneySaved', 'PENDRIX', 'en', undefined, 1.75],
];

// A row without a path expects no address at all, not the bare server address. The ratio is
// checked there too, because a variant that removes the file keeps the measures of its entry:
// `watches` stays at 1.31 for MEROVA.
test.each(cases)('%s of %s in %s is %s', (name, edition, language, path, ratio) => {
  setUpApp({ edition, language, settings: { CONTENT_URL } });
  expect(findServedPicture(name)).toMatchObject({ address: path && CONTENT_URL + path, ratio });
});

// The entry has a path of its own, but a path alone is not enough for an address.
test('without a content server no picture has an address', () => {
  setUpApp();
  expect(findServedPicture('watches').address).toBeUndefined();
});

// A name used in two areas counts twice on the left, but can be only one key of the merged tables,
// so the lengths would differ.
test('each name stands in one table only', () => {
  expect(Object.values(servedAreas).flatMap(Object.keys)).toHaveLength(Object.keys(servedPictures).length);
});
