import { getAppType } from '@/core/appTypes';
import { LOG_LEVEL_WARN, sendLog } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { replaceBaseUrl } from '@/core/server/baseUrl';
import { httpRequest } from '@/core/server/httpRequest';
import { settleAnswer } from '@/core/server/settleAnswer';
import { settings } from '@/platform/settings';
import type { LocatorAnswer, LocatorRequest, MaintenanceModeInfo } from './contract';

/** Whether the locator's record puts the app under maintenance. */
export function isMaintenanceOn(info: MaintenanceModeInfo | undefined): boolean {
  return Number(info?.isOn) === 1;
}

/** Asks the locator where the server is and whether it is under maintenance. */
export async function getInfoFromCloudflareWorker(): Promise<LocatorAnswer> {
  const { segmentId, localeInfo } = getRootStore().userInfoStore;
  const data: LocatorRequest = {
    appType: getAppType(),
    segmentId: segmentId ?? undefined,
    environmentType: settings.ENVIRONMENT_TYPE,
    language: localeInfo?.language,
  };
  return settleAnswer(await httpRequest<LocatorAnswer>({ url: settings.LOCATOR_URL, method: 'POST', data }));
}

/** The server gets the token, so it must be https; plain http will do only in a build that is itself on http. */
function isSafeBaseUrl(url: string | undefined): boolean {
  const scheme = /^(https?):\/\/[^\s/?#]+[^\s?#]*$/.exec(url ?? '')?.[1];
  return scheme === 'https' || (scheme === 'http' && settings.BASE_URL.startsWith('http://'));
}

/** Puts the app on the server that the locator names, for the rest of this run. */
export async function setBaseUrl(): Promise<Pick<LocatorAnswer, 'maintenanceModeInfo'>> {
  const { baseUrl, isUseRender, maintenanceModeInfo } = await getInfoFromCloudflareWorker();
  if (isUseRender && isSafeBaseUrl(baseUrl)) replaceBaseUrl(baseUrl);
  else if (isUseRender) sendLog({ message: 'base URL refused', extra: { baseUrl }, level: LOG_LEVEL_WARN });
  return { maintenanceModeInfo };
}
