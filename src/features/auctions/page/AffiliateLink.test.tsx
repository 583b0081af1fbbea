/*
 * Checks `AffiliateLink` inside a real store provider: what a press reports, what it opens, and
 * when there is nothing to press.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { setUpApp } from '@test/setUpApp';
import { AffiliateLink } from './AffiliateLink';
import { StoreAuctionInfoProvider } from './StoreAuctionInfo';

const LINK = 'https://gadgetshelf.example.com/prize';

const show = (props: ComponentProps<typeof AffiliateLink>) =>
  render(
    <StoreAuctionInfoProvider auctionId={1}>
      <AffiliateLink {...props} />
    </StoreAuctionInfoProvider>,
  );

// Without an origin the metric carries the auction page's own one, 25. A named origin also brings
// the app type, the user and the auction.
test.each([
  [undefined, { extra: { origin: 25, redirectTo: 'SITE' } }],
  ['AUCTION_INFO_LOGO', { appType: 1, userId: 1000, auctionId: 1, extra: { origin: 'AUCTION_INFO_LOGO' } }],
] as const)(
  'a press from %s reports the redirect and opens the link, once for two quick taps',
  async (origin, metric) => {
    const { rootStore, server, phone } = setUpApp();
    // The same one, opened twice within a second, would open once.
    const link = `${LINK}?from=${origin}`;
    // `redirect` does nothing while the auction is missing, so the data request is awaited before
    // the first press.
    await show({ link, origin });
    await waitFor(() => expect(server.callsTo('screens/auctionInfo/getData')).toHaveLength(1));
    await fireEvent.press(screen.getByRole('link'));
    await fireEvent.press(screen.getByRole('link'));

    await waitFor(() =>
      expect(server.callsTo('addAnalyticsEvent')).toMatchObject([{ extra: { affilifateLink: LINK, auctionId: 1 } }]),
    );
    // `toMatchObject` also compares the length of arrays, so one expected entry proves that the
    // second tap added none.
    expect(rootStore.userInfoStore.performanceMetrics).toMatchObject([{ businessId: 7, metricType: 4, ...metric }]);
    expect(phone.read().activity).toMatchObject([{ kind: 'link', detail: link }]);
  },
);

// A missing link and addresses of other schemes take the plain `View` branch, which has no link
// role.
test.each([null, 'tel:1900', 'javascript:alert(1)'])('with the link %p there is nothing to press', async (link) => {
  setUpApp();
  await show({ link });
  expect(screen.queryByRole('link')).toBeNull();
});
