/*
 * Sends the server the organisation code together with whatever identifiers the caller has, then
 * clears the from-settings mark and restarts. Both last steps wait for the change, so a refused
 * one leaves the mark as it was.
 */
import { isSameId } from '@/core/isSameId';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { unlessMade } from '@/core/user/unlessMade';
import { stayHere } from '@/navigation/stayHere';
import { restartApp } from '@/platform/restart';
import type { Identifiers, OrganizationGroups } from './contract';

interface Move extends Identifiers {
  organizationCode: string;
  uniqueId?: string;
  organizationGroups?: OrganizationGroups;
}

/** Moves the logged-in user to an organisation and restarts the app. Rejects, without a restart, when the server does not. */
export const moveToOrganization = (move: Move): Promise<void> =>
  stayHere(async () => {
    // Spread first, so that it only fills gaps: a move with just an organizationCode and an idNum
    // goes out with mobilePhone, employeeNumber and organizationGroups as null.
    const unsaid = { mobilePhone: null, idNum: null, employeeNumber: null, organizationGroups: null };
    const { userInfoStore, uiStore } = getRootStore();
    const previous = userInfoStore.segmentId;
    const change = httpCall('setsegmentByOrgCode', { ...unsaid, ...move }).then(throwIfRefused);
    await unlessMade(change, () => !isSameId(userInfoStore.segmentId, previous));
    uiStore.uiStoreLoginOrRegister.setIsFromSettings(false);
    restartApp();
  });
