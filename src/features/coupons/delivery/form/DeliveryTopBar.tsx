/*
 * Chooses the title of the delivery form, and whether coins and a way back stand beside it, from
 * the activation type, the race gift flag and the edition.
 */
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { activationTypeCodes } from '../../catalogue/activationTypes';
import type { DeliveryFormParams } from '../screens';

const DELIVERY = 'DeliveryForm:topbar.title';
const PERSONAL_DETAILS = 'DeliveryForm:topbar.title.personalDetails';

/**
 * The order of the cases matters. Pick-up is decided before the race gift, so a gift that is
 * picked up keeps the pick-up title; the gift is decided before the edition, so it is titled as a
 * delivery even in HALVREN.
 */
function getHeading({ activationType, isRaceJoiningGift }: DeliveryFormParams): { title: TextKey; hasCoins?: boolean } {
  if (activationType === activationTypeCodes.PICK_UP) return { title: 'DeliveryForm:topbar.title.hfd', hasCoins: true };
  if (activationType !== activationTypeCodes.DELIVERY) return { title: DELIVERY };
  if (isRaceJoiningGift) return { title: DELIVERY, hasCoins: true };
  return { title: byEdition<TextKey>({ default: DELIVERY, TUSLAN: PERSONAL_DETAILS, HALVREN: PERSONAL_DETAILS }) };
}

export function DeliveryTopBar(params: DeliveryFormParams) {
  if (getIsCorvenaOrg()) return <ScreenTopBar isFinal title={t(DELIVERY)} />;
  const { title, hasCoins } = getHeading(params);
  // A phone call coupon replaces just the title; whether coins are shown still follows from
  // getHeading.
  const isPhoneCall = params.activationTypeAttributes?.isPhoneCallCoupon;
  return (
    <ScreenTopBar
      isFinal
      isBack={!params.isRaceJoiningGift}
      isWithCoins={hasCoins}
      coinsLook={params.isRaceJoiningGift ? 'race' : undefined}
      title={t(isPhoneCall ? PERSONAL_DETAILS : title)}
    />
  );
}
