import { waitFor } from '@testing-library/react-native';
import { setUpApp } from '@test/setUpApp';
import { analyticEventNumbers, analyticsEvents } from './analyticsEvents';
import { logAnalyticEvent, logAnalyticEventToServer, sendAnalyticsEvent } from './sendAnalytics';

test('no two events share a name or a number', () => {
  const numbered = Object.values(analyticEventNumbers);
  const values = [...Object.values(analyticsEvents), ...numbered.flatMap(({ name, number }) => [name, number])];
  expect(values.filter((value, index) => values.indexOf(value) !== index)).toEqual([]);
});

test('named and numbered events reach the server in one form, and a failure stays silent', async () => {
  const { server } = setUpApp();
  const sprint = analyticEventNumbers.AUCTION_SHOW_SPRINT_INFO;
  server.fail('addAnalyticsEvent', 'drop');
  sendAnalyticsEvent('app_opened');
  sendAnalyticsEvent(sprint.name, { auctionId: 3 });
  logAnalyticEvent(sprint);
  await waitFor(() =>
    expect(server.callsTo('addAnalyticsEvent')).toEqual([
      { eventName: 'app_opened', eventType: null },
      { eventName: sprint.name, eventType: sprint.number, extra: { auctionId: 3 } },
      { eventName: null, eventType: sprint.number },
    ]),
  );
});

test("a gated event needs the user's switch, or force", async () => {
  const { server, rootStore } = setUpApp();
  rootStore.userInfoStore.featuresControl = {};
  logAnalyticEventToServer(1);
  logAnalyticEventToServer(2, undefined, true);
  rootStore.userInfoStore.featuresControl = { is_pendrix_analytics_on: true };
  logAnalyticEventToServer(3);
  await waitFor(() => expect(server.callsTo('logAnalyticEvent')).toEqual([{ eventNumber: 2 }, { eventNumber: 3 }]));
});
