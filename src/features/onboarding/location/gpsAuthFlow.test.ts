import { reset } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { locationService } from '@/platform/location';
import { setUpApp } from '@test/setUpApp';
import { startGpsAuthFlow } from './gpsAuthFlow';

jest.mock('@/navigation/actions');
afterEach(() => jest.restoreAllMocks());

test.each<[string, 'granted' | 'ask', typeof locationService.requestPermission, number]>([
  ['a position at hand', 'granted', async () => 'granted', 0],
  ['a refusal', 'ask', async () => 'denied', 1],
  ['a request that fails', 'ask', () => Promise.reject(new Error('No activity')), 1],
])('%s leads on to the steps, in the organisation’s theme', async (_what, location, answer, requests) => {
  setUpApp({ edition: 'CORVENA_ORG', phone: { os: 'ios', permissions: { location } } });
  const request = jest.spyOn(locationService, 'requestPermission').mockImplementation(answer);
  const segmentTheme = { mainColor: '#0a6e5c' };

  await startGpsAuthFlow(segmentTheme);

  expect(request).toHaveBeenCalledTimes(requests);
  expect(reset).toHaveBeenCalledWith(routes.ALLOW_PERMISSIONS_NEW, { segmentTheme, isFromFlow: true });
});
