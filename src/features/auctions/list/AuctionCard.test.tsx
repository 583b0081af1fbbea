/*
 * Renders both auction cards with the same ended auction, first with a winner and then without,
 * and checks that the winner's line goes away.
 */
import { render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { setUpApp } from '@test/setUpApp';
import type { Auction } from '../contract';
import { AuctionCard } from './AuctionCard';
import { AuctionCardNewPendrix } from './AuctionCardNewPendrix';

// The mock renders just the children, so onSeen is not called and no impression metric is made.
jest.mock('@/ui/lists/EachTimeSeen', () => ({ EachTimeSeen: ({ children }: PropsWithChildren) => children }));

const ENDED: Auction = {
  auctionId: 1,
  auctionName: 'A tent',
  startAt: '2026-06-01T10:00:00.000Z',
  endAt: '2026-06-02T10:00:00.000Z',
};

test.each([AuctionCard, AuctionCardNewPendrix])('only an auction that somebody won names a winner', async (Card) => {
  setUpApp();
  const { rerender } = await render(<Card auction={{ ...ENDED, userName: 'Dana', bidValue: 40 }} />);
  expect(screen.getByText('Won by Dana')).toBeVisible();
  await rerender(<Card auction={ENDED} />);
  expect(screen.queryByText(/Won by|Sold for/)).toBeNull();
});
