/*
 * Checks that the countdown is drawn only for an auction that has an end time.
 */
import { render, screen } from '@testing-library/react-native';
import { setUpApp } from '@test/setUpApp';
import type { AuctionInfo } from '../contract';
import { OlderDetails } from './OlderDetails';
import { StoreAuctionInfoProvider } from './StoreAuctionInfo';

test.each([
  ['2026-06-18T10:00:00.000Z', true],
  [undefined, false],
])('an auction that ends at %s counts down: %s', async (endAt, isCounting) => {
  setUpApp();
  // Only the fields this test needs are given, hence the cast below. The end time under test comes
  // from this prop, not from the auction the provider loads.
  const auction = { auctionTitle: 'A tent', businessId: 7, bidStep: 5, extra: { bidStepsOptions: [] }, startAt: '' };
  await render(
    <StoreAuctionInfoProvider auctionId={1}>
      <OlderDetails auction={{ ...auction, endAt } as AuctionInfo} />
    </StoreAuctionInfoProvider>,
  );
  expect(screen.queryByText('The auction ends in') !== null).toBe(isCounting);
});
