import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { SegmentFeatures } from '@/core/user/segmentFeatures';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { MenuBars } from '../halvren/MenuBars';
import type { HomeFields } from '../store/fields/all';
import { LeftIconButton } from './LeftIconButton';

jest.mock('@/navigation/actions');
jest.mock('@/ui/motion/useLoop');

async function press(Piece: ComponentType, testId?: string) {
  jest.clearAllMocks();
  await render(<Piece />);
  await fireEvent.press(testId ? screen.getByTestId(testId) : screen.getByRole('button'));
  return jest.mocked(navigate).mock.calls;
}

const [one, two] = [{ activeAuctionIds: [4] }, { activeAuctionIds: [4, 5] }];
const monthly = { competitionId: null, isMonthly: true, isSumCompetitionDefault: null };

it.each<[Edition, SegmentFeatures, Partial<HomeFields>, unknown[]]>([
  [
    'SORVIK_LIFE',
    { isShowHomeOrganizationRace: true },
    { ...one, isShowHomeRunningGroups: true },
    [routes.RUNNING_GROUPS],
  ],
  ['SORVIK_LIFE', { isShowHomeOrganizationRace: true }, one, [routes.ORGANIZATION_RACE]],
  ['SORVIK_LIFE', { isShowReferralHomeButton: true }, one, [routes.AUCTION_INFO_NEW, { auctionId: 4 }]],
  ['SORVIK_LIFE', {}, two, [routes.AUCTIONS_NEW_PENDRIX, {}]],
  ['HALVREN', {}, one, [routes.AUCTION_INFO, { auctionId: 4 }]],
  ['HALVREN', {}, two, [routes.FIND_COUPONS, { categoryId: 'auctions' }]],
  ['SORVIK_LIFE', { isShowReferralHomeButton: true }, {}, [routes.Referral]],
  ['SORVIK_LIFE', {}, {}, [routes.GROUPS_SEGMENT, monthly]],
])('the contested shortcut of %s, with %j and %j, opens %j', async (edition, segmentFeatures, home, expected) => {
  const { userInfoStore: user, screens } = setUpApp({ edition }).rootStore;
  user.setSegment({ segmentId: user.segmentId, segmentFeatures });
  user.isShowToMonthlyLeadersHome = true;
  Object.assign(screens.storeHome, home);
  expect(await press(LeftIconButton)).toEqual([expected]);
});

it.each([
  ['halvrenWhosLeadingBtn', routes.GROUPS],
  ['contentMiniDashBtn', routes.CONTENT_OPTIONS],
  ['articlesMiniDashBtn', routes.ARTICLES],
  ['mindfullnessMiniDashBtn', routes.MINDFULNESS_START],
])('%s of Halvren’s menu opens %s', async (testId, route) => {
  setUpApp({ edition: 'HALVREN' });
  expect(await press(MenuBars, testId)).toEqual([[route]]);
});
