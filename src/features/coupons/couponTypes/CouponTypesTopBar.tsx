import { observer } from 'mobx-react-lite';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { goBack } from '@/navigation/actions';
import { couponTypesScreens } from '@/navigation/couponTypesScreens';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { TopBar } from '@/ui/topBar/TopBar';
import { TopHeader } from '@/ui/topBar/TopHeader';
import type { CouponTypesParams } from '../catalogue/screens';

function getCorvenaTopBarText({ type, isFromRegisterGiftModal }: CouponTypesParams, segmentName?: string) {
  if (isFromRegisterGiftModal) return t('corvenaOrg:couponTypesScreen.topBar.isFromRegisterGiftModal');
  if (type === couponTypesScreens.COLLECTION) return t('corvenaOrg:couponTypesScreen.topBar.collectionScreen');
  return t('corvenaOrg:couponTypesScreen.topBar.businessScreen', { segmentName });
}

/** The edition's bar above a list of coupon types. */
export const CouponTypesTopBar = observer(function CouponTypesTopBar(params: CouponTypesParams) {
  const { userInfoStore, screens } = useRootStore();
  const { categoryName, type } = params;

  function leave() {
    screens.storeCouponTypes.clearResults();
    goBack();
  }

  switch (getAppType()) {
    case appTypes.TUSLAN:
      return <TopBar isBack isDontShowGradient onBackPressed={leave} right={<TopBarCoins />} />;
    case appTypes.CORVENA_ORG:
      return <ScreenTopBar isLight isWithCoins title={getCorvenaTopBarText(params, userInfoStore.segmentName)} />;
    case appTypes.PENDRIX:
      return <ScreenTopBar isLight isWithCoins title={categoryName} testID="couponTypesTopBar" />;
    default: {
      const isHalvren =
        Boolean(type) && getAppType() === appTypes.HALVREN && userInfoStore.segmentId === HALVREN_SEGMENT_ID;
      return <TopHeader isBack isCoins isHalvren={isHalvren} titleText={categoryName} onBackPressed={leave} />;
    }
  }
});
