/*
 * Presses every contact link of a loaded auction, then checks what the simulated phone opened and
 * which presses left a metric.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { setUpApp } from '@test/setUpApp';
import { BusinessContacts } from './BusinessContacts';
import { StoreAuctionInfoProvider, useStoreAuctionInfo } from './StoreAuctionInfo';

const Contacts = observer(function Contacts() {
  const { auction } = useStoreAuctionInfo();
  if (!auction) return null;
  // The fixed address and number replace whatever the loaded auction holds, so both links are sure
  // to be drawn.
  return <BusinessContacts auction={{ ...auction, siteUrl: 'shop.example.com', businessPhone: '031234567' }} />;
});

test('the contacts open a bare site address and dial the phone, and only the site counts as a redirect', async () => {
  const { rootStore, phone } = setUpApp();
  await render(
    <StoreAuctionInfoProvider auctionId={1}>
      <Contacts />
    </StoreAuctionInfoProvider>,
  );
  // Contacts draws nothing until the store has its auction, so the query has to wait for the
  // links.
  for (const contact of await screen.findAllByRole('link')) await fireEvent.press(contact);

  const opened = () => phone.read().activity.map(({ detail }) => detail);
  await waitFor(() => expect(opened()).toHaveLength(2));
  expect(opened()).toContainEqual(expect.stringMatching(/^https?:\/\/shop\.example\.com/));
  expect(opened()).toContain('tel:031234567');
  // An array given to toMatchObject must also match in length, so a metric for the phone press
  // would fail here.
  expect(rootStore.userInfoStore.performanceMetrics).toMatchObject([
    { extra: { origin: 'AUCTION_INFO_WEBSITE_CONTACT' } },
  ]);
});
