/*
 * Completes a member's details into the full login info with the device id, the app's type and
 * version, and the SMS hash, where a missing hash becomes a single space.
 */
import { appTypes } from '@/core/appTypes';
import { jsVersion } from '@/core/versions/jsVersion';
import { device } from '@/platform/device';
import { getSmsHash } from '@/platform/smsHash';
import type { LoginInfo } from './contract';

type Member = Pick<LoginInfo, 'name' | 'userIdForLogin' | 'phoneNumber' | 'version' | 'idNum' | 'languageCode'>;

export async function getLoginInfo(member: Member): Promise<LoginInfo> {
  return {
    uniqueId: device.getUniqueId(),
    appType: appTypes.MEROVA,
    jsVersion,
    isOtpWithCode: true,
    ...member,
    appHash: (await getSmsHash()) ?? ' ',
  };
}
