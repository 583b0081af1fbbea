import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { setUpApp } from '@test/setUpApp';
import { AuctionPicture } from './AuctionPicture';

const showPicture = (affilifateLink: string | null) =>
  render(
    <AuctionPicture uri="https://example.com/bike.png" auction={{ affilifateLink, auctionId: 7, businessId: 3 }} />,
  );

test('a press reports the redirect and opens the link', async () => {
  const { rootStore, server, phone } = setUpApp();
  const affilifateLink = 'https://example.com/bike';
  await showPicture(affilifateLink);
  await fireEvent.press(screen.getByRole('link'));

  await waitFor(() =>
    expect(server.callsTo('addAnalyticsEvent')).toMatchObject([{ extra: { affilifateLink, auctionId: 7 } }]),
  );
  expect(rootStore.userInfoStore.performanceMetrics).toMatchObject([
    { businessId: 3, metricType: 4, extra: { origin: 25, redirectTo: 'SITE' } },
  ]);
  expect(phone.read().activity).toMatchObject([{ kind: 'link', detail: affilifateLink }]);
});

test.each([null, 'tel:1900', 'javascript:alert(1)'])('with the link %p there is nothing to press', async (link) => {
  setUpApp();
  await showPicture(link);
  expect(screen.queryByRole('link')).toBeNull();
});
