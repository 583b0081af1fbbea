import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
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
    const unsaid = { mobilePhone: null, idNum: null, employeeNumber: null, organizationGroups: null };
    throwIfRefused(await httpCall('setsegmentByOrgCode', { ...unsaid, ...move }));
    getRootStore().uiStore.uiStoreLoginOrRegister.setIsFromSettings(false);
    restartApp();
  });
