import { settings } from '@/platform/settings';
import halvrenCoin from '@/resources/pictures/coins/halvren.svg';
import kestraneCoin from '@/resources/pictures/coins/kestrane.svg';
import merovaCoin from '@/resources/pictures/coins/merova.svg';
import pendrixCoin from '@/resources/pictures/coins/pendrix.svg';
import tuslanCoin from '@/resources/pictures/coins/tuslan.svg';
import { createRootStore } from '@/shell/RootStore';
import { byEdition, type EditionKey } from './byEdition';
import { BACKGROUND_WHITE, PENDRIX_DARK_BLUE, YELLOW_3 } from './colors';
import { getMainColorByAppType } from './mainColor';
import { translateImage } from './pictures/translateImage';
import { bySegment, convertAppTypeToSegment } from './segments';
import { getCostumizeComponents } from './sets/getCostumizeComponents';

const buildAs = (edition: EditionKey) => jest.replaceProperty(settings, 'APP_EDITION', edition);

afterEach(() => jest.restoreAllMocks());

test('a listed value wins over the default, even null or false', () => {
  buildAs('MEROVA');
  expect(byEdition({ default: 'shown', MEROVA: null })).toBeNull();
  expect(byEdition({ default: 'shown', TUSLAN: null })).toBe('shown');
  expect([null, undefined, 2].map((id) => bySegment(id, { default: true, PENDRIX: false }))).toEqual([
    false,
    false,
    true,
  ]);
});

test.each([
  [undefined, 24],
  [0, 24],
  ['none', 24],
  ['5', 36],
  [1, null],
  [6, null],
  [99, null],
])('in a Merova build, edition %p has the segment %p', (appType, segmentId) => {
  buildAs('MEROVA');
  expect(convertAppTypeToSegment(appType)).toBe(segmentId);
});

test('Corvena takes its colour from the organisation, and an edition without a colour takes that of Pendrix', () => {
  const rootStore = createRootStore();
  rootStore.userInfoStore.theme = { mainColor: '#123456' };
  buildAs('CORVENA_ORG');
  expect(getMainColorByAppType(true, rootStore)).toBe('#123456');
  expect(getMainColorByAppType(true)).toBe(YELLOW_3);
  expect(getMainColorByAppType(false, rootStore)).toBe(BACKGROUND_WHITE);
  buildAs('KESTRANE');
  expect(getMainColorByAppType()).toBe(PENDRIX_DARK_BLUE);
});

test.each<[EditionKey, number | null | undefined, number]>([
  ['PENDRIX', 10, kestraneCoin],
  ['PENDRIX', 17, halvrenCoin],
  ['PENDRIX', 24, merovaCoin],
  ['PENDRIX', 36, tuslanCoin],
  ['TUSLAN', 2, pendrixCoin],
  ['MEROVA', null, pendrixCoin],
  ['MEROVA', undefined, pendrixCoin],
  ['CORVENA_ORG', 24, pendrixCoin],
])('a %s build shows the right coin to segment %p', (edition, segmentId, source) => {
  buildAs(edition);
  expect(getCostumizeComponents(segmentId).coinImage).toEqual({ source });
});

test.each([
  ['en', 'sign', 'English sign'],
  ['en', 'arrow', 'Hebrew arrow'],
  ['en', 'nothing', null],
  ['ar', 'sign', 'Hebrew sign'],
] as const)('in %s the picture %s is %p', (language, key, picture) => {
  createRootStore().userInfoStore.language = language;
  const hebrewSet = (): Record<string, string> => ({ sign: 'Hebrew sign', arrow: 'Hebrew arrow' });
  expect(translateImage(key, hebrewSet, () => ({ sign: 'English sign' }))).toBe(picture);
});
