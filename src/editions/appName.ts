import { getRootStore } from '@/core/rootStore';
import { settings } from '@/platform/settings';
import { byEdition } from './byEdition';
import { identities } from './identities';

/** The app's name, as texts write it in every language. */
export const getAppNameByAppType = () =>
  byEdition({ default: identities[settings.APP_EDITION].name, KESTRANE: 'KESTRANE' });

/** What the user belongs to: an organisation by its name, or the app for whoever has none. */
export const getClientName = () => getRootStore().userInfoStore.segmentName || getAppNameByAppType();
