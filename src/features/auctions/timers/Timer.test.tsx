import { render, screen } from '@testing-library/react-native';
import { HOUR_MS } from '@/core/time';
import { setUpApp } from '@test/setUpApp';
import { Timer } from './Timer';

test.each([
  [60, '60:00:00'],
  [148, '06days:04hours:00minutes'],
])('a small countdown of %d hours reads %s', async (hours, reading) => {
  jest.useFakeTimers();
  setUpApp();
  await render(
    <Timer isCampaignTimerFromHomeScreen auctionEndAt={new Date(Date.now() + hours * HOUR_MS).toISOString()} />,
  );
  expect(screen.getByRole('timer')).toHaveTextContent(reading);
});
