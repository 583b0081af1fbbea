import type { Backend } from '@devserver/api/Backend';

/** The names of the analytics events that the server has got, in order. */
export const eventNames = (server: Backend) => server.callsTo('addAnalyticsEvent').map(({ eventName }) => eventName);

export const eventsNamed = (server: Backend, name: string) =>
  server.callsTo('addAnalyticsEvent').filter(({ eventName }) => eventName === name);
