/*
 * Describes how to reach the group, competition, event and chat screens. The ids of competitions
 * and events and the subscription price come from the development server's own modules, so the
 * rows keep matching its data when that changes. Only the chat channel needs the running app,
 * because its list is built on the root store.
 */
import { StoreChannelList } from '@/features/messaging/chat/StoreChannelList';
import { competitionIds } from '@devserver/features/competitions/competitions';
import { PRICE_SHEKELS } from '@devserver/features/groups/runningGroupHandlers';
import { NEXT_EVENT } from '@devserver/features/messaging/demoEvents';
import type { Visits } from './types';

/**
 * One object is shared by five rows, so a screen that changed its params would affect the others.
 */
const OWN_CLUB = { groupId: 10 };
const RUNNING_GROUP = { groupId: 401 };
/**
 * Follows whichever event the server counts as next, instead of repeating its id here.
 */
const EVENT = { publicEventId: NEXT_EVENT.id };

/**
 * Competition rows pick their id by stage: one that has not begun for the description, one that is
 * over for the end screen and the winner's form. EVENTS_LIST passes null for both ids and relies
 * on its isAllPendrix flag.
 */
export const communityVisits = {
  COMMUNITY: { editions: ['PENDRIX', 'HALVREN'] },
  EDIT_GROUP_DETAILS: { editions: ['KESTRANE'], params: OWN_CLUB },
  GROUPS: { editions: ['KESTRANE'], params: OWN_CLUB },
  GROUPS_MEROVA: { editions: ['MEROVA'] },
  GROUPS_SEGMENT: { editions: ['KESTRANE'] },
  GROUP_DETAILS: { editions: ['KESTRANE'], params: OWN_CLUB },
  GROUP_LEADER_BOARD_MEROVA: { editions: ['MEROVA'], params: OWN_CLUB },
  GROUP_NEW: { editions: ['KESTRANE'] },
  GROUP_NEW_MEROVA: { editions: ['MEROVA'] },
  GROUP_SETTINGS_MEROVA: { editions: ['MEROVA'], params: OWN_CLUB },
  PENDRIX_RUNNERS: { editions: ['PENDRIX'] },
  RUNNING_GROUP: { editions: ['HALVREN'], params: RUNNING_GROUP },
  RUNNING_GROUPS: { editions: ['HALVREN'] },
  RUNNING_GROUP_PERMISSIONS: {
    editions: ['HALVREN'],
    params: { ...RUNNING_GROUP, runningGroupSubscriptionPrice: PRICE_SHEKELS },
  },
  SEARCH_GROUPS: { editions: ['KESTRANE', 'MEROVA'] },

  COMPETITIONS: { editions: ['CORVENA_ORG'], params: { competitionId: competitionIds.teamAverage } },
  COMPETITION_DESCRIPTION: { editions: ['CORVENA_ORG'], params: { competitionId: competitionIds.before } },
  END_COMPETITIONS: { editions: ['CORVENA_ORG'], params: { competitionId: competitionIds.over } },
  LEADERBOARD: { editions: ['KESTRANE', 'CORVENA_ORG'] },
  REFERRAL_COMPETITION: { editions: ['PENDRIX'] },
  USER_DETAILS_FORM: {
    editions: ['CORVENA_ORG'],
    params: { competitionId: competitionIds.over },
    noWayBack: 'The winner either sends the details or declines the prize.',
  },
  WALKING_DAY_COMPETITION: { editions: ['PENDRIX'] },

  ACTIVITIES: { editions: ['PENDRIX', 'MEROVA'] },
  ADMIN: { editions: ['KESTRANE'] },
  ADMIN_MESSAGES: { editions: ['KESTRANE'] },
  ALL_EVENTS: { editions: ['KESTRANE'] },
  CHANNEL: {
    editions: ['CORVENA_ORG'],
    // Builds a new list for each app, since a list made once at load time would have no root store
    // to work on. The channel starts without messages.
    params: ({ rootStore }) => ({
      channel: { id: 'team', name: 'Our team', messages: [] },
      storeChannelList: new StoreChannelList(rootStore),
    }),
  },
  CHANNEL_LIST: { editions: ['CORVENA_ORG'] },
  EVENTS_LIST: { editions: ['KESTRANE'], params: { groupId: null, segmentId: null, isAllPendrix: true } },
  EVENT_PARTICIPATION_CONFIRMATION: { editions: ['CORVENA_ORG'], params: EVENT },
  PUBLIC_EVENTS: { editions: ['KESTRANE'] },
  PUBLIC_EVENTS_CORVENA: { editions: ['CORVENA_ORG'] },
  PUBLIC_EVENT_INFO: { editions: ['CORVENA_ORG'], params: EVENT },
} satisfies Partial<Visits>;
