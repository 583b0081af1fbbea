import { observer } from 'mobx-react-lite';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { activationTypeCodes } from '../../catalogue/activationTypes';
import type { DeliveryFormParams } from '../screens';

const DELIVERY = 'DeliveryForm:topbar.title';
const PERSONAL_DETAILS = 'DeliveryForm:topbar.title.personalDetails';

function getHeading({ activationType, isRaceJoiningGift }: DeliveryFormParams): { title: TextKey; hasCoins?: boolean } {
  if (activationType === activationTypeCodes.PICK_UP) return { title: 'DeliveryForm:topbar.title.hfd', hasCoins: true };
  if (activationType !== activationTypeCodes.DELIVERY) return { title: DELIVERY };
  if (isRaceJoiningGift) return { title: DELIVERY, hasCoins: true };
  return { title: byEdition<TextKey>({ default: DELIVERY, TUSLAN: PERSONAL_DETAILS, HALVREN: PERSONAL_DETAILS }) };
}

export const DeliveryTopBar = observer(function DeliveryTopBar(params: DeliveryFormParams) {
  const isMerova = useRootStore().userInfoStore.segmentId === MEROVA_SEGMENT_ID;
  const { title, hasCoins } = getHeading(params);
  if (getIsCorvenaOrg()) return <CorvenaOrgCommonTopBar isBack BodyText={t(DELIVERY)} />;
  if (getAppType() === appTypes.TUSLAN)
    return <TransparentTopBar isBack isTransparent center={<HeadLine>{t(title)}</HeadLine>} />;

  const isPhoneCall = params.activationTypeAttributes?.isPhoneCallCoupon;
  return (
    <TopBar
      isBack={!params.isRaceJoiningGift}
      isMerova={isMerova}
      center={<HeadLine isMerova={isMerova}>{t(isPhoneCall ? PERSONAL_DETAILS : title)}</HeadLine>}
      right={hasCoins && <TopBarCoins />}
    />
  );
});
