/*
 * Checks that the banner opens the race by itself while the user stays on the home. Fake timers
 * move the time past the launch, first with a server that is late, then with one that fails, and
 * at last with one that answers. The final step checks that the asking then ends.
 */
import { act, screen } from '@testing-library/react-native';
import { t } from '@/core/i18n/t';
import { MINUTE_MS } from '@/core/time';
import { updateRaceBannerHome } from '@/features/races/banner/updateRaceBannerHome';
import { enterRace } from '@devserver/features/races/demoEntries';
import { raceOf } from '@devserver/features/races/race';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { RaceBanner } from './RaceBanner';

const BANNER = 'getRaceBannerData';

test('whoever waits on the home sees the race open, also when the server is late', async () => {
  jest.useFakeTimers();
  const { rootStore, server, member } = setUpApp({ edition: 'HALVREN' });
  enterRace(server.world, member, 'registered');
  const launch = server.world.now().plus({ minutes: 10 });
  raceOf(server.world).launch = launch;
  await updateRaceBannerHome(rootStore);
  await renderPopup(<RaceBanner />);
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const expectButton = (name: 'startUp' | 'startUpAfterStartUp') =>
    expect(screen.getByTestId('raceNavigate')).toHaveTextContent(t(`Halvren:Race:banner.button.${name}`));

  // The banner has already loaded the earlier launch, so its own wait ends 7 seconds before the
  // server's.
  raceOf(server.world).launch = launch.plus({ seconds: 7 });
  await pass(10 * MINUTE_MS);
  expectButton('startUp');
  // A failed answer must not end the asking: the button stays as it was and the next try still
  // comes.
  server.fail(BANNER);
  await pass(10_000);
  expectButton('startUp');
  server.restore(BANNER);
  await pass(10_000);
  expectButton('startUpAfterStartUp');

  // Once the race is open, ten more minutes must bring no further call.
  const calls = server.callsTo(BANNER).length;
  await pass(10 * MINUTE_MS);
  expect(server.callsTo(BANNER)).toHaveLength(calls);
});
