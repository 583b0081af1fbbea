import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { EventsListParams } from './activity/contract';
import type { ChannelParams } from './chat/StoreChannel';

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.PUBLIC_EVENT_INFO]: { publicEventId: number };
    [routes.EVENT_PARTICIPATION_CONFIRMATION]: { publicEventId: number };
    [routes.EVENTS_LIST]: EventsListParams;
    [routes.CHANNEL]: ChannelParams;
  }
}

const firstFeed = async () => (await import('./feed/ScreenNotificationsFeed')).ScreenNotificationsFeed;

export const messagingScreens: Screens = {
  [routes.ACTIVITIES]: {
    default: async () => (await import('./feed/ScreenNotificationsFeedNew')).ScreenNotificationsFeedNew,
    MEROVA: firstFeed,
    HALVREN: firstFeed,
  },
  [routes.PUBLIC_EVENTS]: async () => (await import('./events/list/ScreenPublicEvents')).ScreenPublicEvents,
  [routes.PUBLIC_EVENTS_CORVENA]: async () =>
    (await import('./events/list/ScreenPublicEventsCorvena')).ScreenPublicEventsCorvena,
  [routes.PUBLIC_EVENT_INFO]: async () => (await import('./events/info/ScreenPublicEventInfo')).ScreenPublicEventInfo,
  [routes.EVENT_PARTICIPATION_CONFIRMATION]: async () =>
    (await import('./events/participation/ScreenEventParticipationConfirmation')).ScreenEventParticipationConfirmation,
  [routes.EVENTS_LIST]: async () => (await import('./activity/ScreenEventsList')).ScreenEventsList,
  [routes.CHANNEL_LIST]: async () => (await import('./chat/ScreenChannelList')).ScreenChannelList,
  [routes.CHANNEL]: async () => (await import('./chat/ScreenChannel')).ScreenChannel,
  [routes.ADMIN]: async () => (await import('./admin/AdminContainer')).AdminContainer,
  [routes.ADMIN_MESSAGES]: async () => (await import('./admin/AdminMessagesContainer')).AdminMessagesContainer,
  [routes.ALL_EVENTS]: async () => (await import('./admin/AllEventsContainer')).AllEventsContainer,
};
