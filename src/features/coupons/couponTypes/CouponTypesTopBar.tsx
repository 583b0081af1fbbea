/*
 * Draws the top bar of the coupon types screen in the form that the running edition uses. The
 * title comes from the route's category name or, for a plain list, from the first loaded row, so
 * it can appear late; being an observer, the bar redraws when the rows arrive. Where the bar is
 * given `leave`, going back also empties the shared store.
 */
import { observer } from 'mobx-react-lite';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { getClientName } from '@/editions/appName';
import { goBack } from '@/navigation/actions';
import { couponTypesScreens } from '@/navigation/couponTypesScreens';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { TopBar } from '@/ui/topBar/TopBar';
import { TopHeader } from '@/ui/topBar/TopHeader';
import type { CouponTypesParams } from '../catalogue/screens';

/**
 * The order matters: the gift modal's title wins whatever the `type`. The last text also serves a
 * plain list of a business until its rows bring the name.
 */
function getCorvenaTopBarText({ type, isFromRegisterGiftModal }: CouponTypesParams) {
  if (isFromRegisterGiftModal) return t('corvenaOrg:couponTypesScreen.topBar.isFromRegisterGiftModal');
  if (type === couponTypesScreens.COLLECTION) return t('corvenaOrg:couponTypesScreen.topBar.collectionScreen');
  return t('corvenaOrg:couponTypesScreen.topBar.businessScreen', { segmentName: getClientName() });
}

/** The edition's bar above a list of coupon types. */
export const CouponTypesTopBar = observer(function CouponTypesTopBar(params: CouponTypesParams) {
  const { userInfoStore, screens } = useRootStore();
  const { type, businessId } = params;
  const { list } = screens.storeCouponTypes;
  // Without a `type` the list has no header of its own to name the business.
  const businessName = !type && businessId !== undefined ? list.couponTypes[0]?.businessName : undefined;
  // With `??` an empty category name still counts as a title and hides the business's name; TUSLAN
  // then draws no headline at all.
  const title = params.categoryName ?? businessName;

  // The store outlives the screen, so its rows are dropped before going back.
  function leave() {
    screens.storeCouponTypes.clearResults();
    goBack();
  }

  switch (getAppType()) {
    case appTypes.TUSLAN:
      return (
        <TopBar
          isBack
          isDontShowGradient
          onBackPressed={leave}
          center={title ? <HeadLine>{title}</HeadLine> : undefined}
          right={<TopBarCoins />}
        />
      );
    case appTypes.CORVENA_ORG:
      return <ScreenTopBar isLight isWithCoins title={businessName ?? getCorvenaTopBarText(params)} />;
    case appTypes.PENDRIX:
      return <ScreenTopBar isLight isWithCoins title={title} testID="couponTypesTopBar" />;
    default: {
      // All three must hold: a `type`, the HALVREN edition and its segment. A plain list in that
      // edition therefore keeps the ordinary header.
      const isHalvren =
        Boolean(type) && getAppType() === appTypes.HALVREN && userInfoStore.segmentId === HALVREN_SEGMENT_ID;
      return <TopHeader isBack isCoins isHalvren={isHalvren} titleText={title} onBackPressed={leave} />;
    }
  }
});
