import type { UserInfoFields } from '@/core/user/userInfo';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import type { HomeFields } from '../store/fields/all';
import { chooseDepositIcon, type DepositIconKind } from './chooseDepositIcon';

const picture = { url: 'https://content.example/coin.png', ratio: 1 };
const insisting = { depositButtonImage: { ...picture, shouldIgnoreOtherButtonTypes: true } };
const deposited = { firstDepositIsMade: true, depositsCountStartingFromInstall: 2 };

it.each<[DepositIconKind, Edition, Partial<UserInfoFields>, Partial<HomeFields>]>([
  ['availableSteps', 'PENDRIX', {}, { availableStepsForDeposit: 2340 }],
  ['setCoin', 'PENDRIX', {}, { availableStepsForDeposit: 0 }],
  ['themed', 'PENDRIX', { pendrixSegmentTheme: insisting }, { availableStepsForDeposit: 2340 }],
  ['empty', 'PENDRIX', { pendrixSegmentTheme: insisting }, { isDepositInProgress: true }],
  ['setCoinWithText', 'SORVIK_LIFE', {}, {}],
  ['setCoinWithText', 'SORVIK_LIFE', { ...deposited, showDepositMessageForXDeposits: 3 }, {}],
  ['setCoin', 'SORVIK_LIFE', deposited, {}],
  ['setCoin', 'KESTRANE', { ...deposited, segment: JSON.parse('{ "segmentId": 5, "type": "3" }') }, {}],
  ['standard', 'KESTRANE', {}, {}],
  ['themed', 'KESTRANE', { theme: { depositButtonImage: picture } }, {}],
])('is %s in %s with %j and %j', (expected, edition, user, home) => {
  const { rootStore } = setUpApp({ edition });
  Object.assign(rootStore.userInfoStore, user);
  Object.assign(rootStore.screens.storeHome, home);
  expect(chooseDepositIcon(rootStore)).toBe(expected);
});
