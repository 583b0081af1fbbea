import { getIsCorvenaOrg } from '@/core/appTypes';
import { MEROVA_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import type { RootStore } from '@/shell/RootStore';
import type { HelpData } from '../contract';
import type { Question } from '../questions/question';
import { commonQuestions, tuslanQuestions } from './common';
import { corvenaOrgQuestions } from './corvenaOrg';
import { dremwellQuestions, merovaQuestions } from './merova';

/** The user's questions. A segment with a set of its own keeps it in every edition. */
export function chooseQuestions(
  rootStore: RootStore,
  { isMerovaDremwell, data = {} }: { isMerovaDremwell?: boolean; data?: HelpData } = {},
): Question[] {
  const user = rootStore.userInfoStore;
  if (user.segmentId === MEROVA_SEGMENT_ID) return isMerovaDremwell ? dremwellQuestions() : merovaQuestions(user, data);
  if (user.segmentId === TUSLAN_APP_SEGMENT_ID) return tuslanQuestions(user);
  return getIsCorvenaOrg() ? corvenaOrgQuestions(user, rootStore.sharedHome.coinsPerDay) : commonQuestions(user);
}
