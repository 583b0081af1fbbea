import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';

/** The subject of a mail to a client from another edition's app. In its own app, a client's modal has its own. */
export function getMailSubject(client: 'tuslan' | 'halvren'): string | undefined {
  if (getAppType() === (client === 'tuslan' ? appTypes.TUSLAN : appTypes.HALVREN)) return undefined;
  return t(`couponInfo:modalNotEligibleUser.errorPopup.${client}.subject`);
}
