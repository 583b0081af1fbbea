import { settings } from '@/platform/settings';
import { byEdition } from './byEdition';
import { brands } from './pictures/brands';

/** The app's name, as texts write it in every language. */
export const getAppNameByAppType = () =>
  byEdition({ default: brands[settings.APP_EDITION].name, KESTRANE: 'KESTRANE' });
