/*
 * Holds the visits for the home, statistics, challenge, mindfulness and training screens. Most
 * rows are fixed data, while the challenge row prepares its state on the running server. Two
 * routes carry a noScreen reason instead of editions, which makes visitsIn leave them out.
 */
import { EDITIONS } from '@/platform/settings/types';
import { challengeOf } from '@devserver/features/health/challenge';
import type { Visits } from './types';

export const activityVisits = {
  HOME: { editions: [...EDITIONS] },
  BOTTOM_TAB_HOME: { noScreen: 'It holds the drawer and the tabs, and opens on HOME.' },
  HOME_CORVENA_ORG: { noScreen: "It names that edition's HOME in timing logs." },
  SHARE_PREVIEW: { editions: ['TUSLAN'], params: { storeToUse: { isShareDefaultImage: true } } },

  HISTORY_GOALS_HALVREN: { editions: ['HALVREN'] },
  MY_ACTIVITY: { editions: ['TUSLAN', 'CORVENA_ORG'] },
  MY_STATISTICS: { editions: ['KESTRANE'] },
  SCAN_AND_EARN: { editions: ['TUSLAN'] },
  SCAN_QR_CODE: { editions: ['TUSLAN'] },
  STATISTICS: { editions: ['KESTRANE'] },

  BMI: { editions: ['TUSLAN'] },
  BMI_RESULTS: { editions: ['TUSLAN'], params: { userBMI: 23.4 } },
  CHALLENGE_MEROVA: {
    editions: ['MEROVA'],
    // A function, because the challenge belongs to the member of the app that has just started.
    // The joining date is set to midnight three days before the server's today: at 11:00 on a
    // Wednesday that is the start of Sunday. Counting from the start of the day keeps the result
    // independent of the hour.
    params({ member, server }) {
      const challenge = challengeOf(member);
      challenge.joinedOn = server.world.now().startOf('day').minus({ days: 3 });
      const { challengeId, challengeTypeId } = challenge;
      return { challengeId, challengeTypeId };
    },
  },
  HISTORY: { editions: ['MEROVA'] },
  NUTRITION_GOAL_EXPLANATION: { editions: ['MEROVA'] },
  NUTRITION_HELP: { editions: ['MEROVA'] },

  MINDFULNESS_END: { editions: ['HALVREN'], params: { coins: 10 } },
  MINDFULNESS_SESSION: {
    editions: ['HALVREN'],
    params: { sessionId: 'first-light' },
  },
  MINDFULNESS_SESSIONS_LIST: { editions: ['HALVREN'] },
  MINDFULNESS_START: { editions: ['HALVREN'] },
  TRAINING_APPROVAL: { editions: ['PENDRIX'] },
  TRAINING_APPROVAL_NEW: { editions: ['PENDRIX'] },
  TRAINING_OPTIONS: { editions: ['HALVREN'] },
  TRAINING_SELF_RECORD: { editions: ['PENDRIX'] },
  TRAINING_SELF_RECORD_NEW: { editions: ['PENDRIX'] },
} satisfies Partial<Visits>;
