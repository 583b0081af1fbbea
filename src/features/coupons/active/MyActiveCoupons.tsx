import admissionTickets from 'fluentui-emoji/icons/flat/admission-tickets.svg';
import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { List } from '@/ui/lists/List';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { CardsSkeleton } from '@/ui/states/ListSkeletons';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { NoCoupons } from '../myCoupons/NoCoupons';
import { OldListNote } from '../myCoupons/OldListNote';
import { useSeen } from '../myCoupons/useSeen';
import { useUpToDate } from '../myCoupons/useUpToDate';
import { ActiveCouponCard, PICTURE_HEIGHT } from './ActiveCouponCard';
import { ActiveCouponModals } from './ActiveCouponModals';
import { useMyActiveCouponsStore } from './StoreMyActiveCoupons';

/** The coupons that the user can still use: a tab in Tuslan, and "my rewards" in the organisation edition. */
export function MyActiveCoupons() {
  const { closeModal } = useMyActiveCouponsStore();
  useEffect(() => closeModal, [closeModal]);
  return (
    <ScreenRoot testID="myActiveCoupons">
      <ScreenTopBar
        isLight
        isBack={getIsCorvenaOrg()}
        title={t(getIsCorvenaOrg() ? 'DrawerNavigatorCorvenaOrg:myRewards' : 'MyActiveCoupons:topBar')}
        image={<CommonImage source={admissionTickets} width={30} height={30} />}
      />
      <ActiveCouponsList />
      <ActiveCouponModals />
    </ScreenRoot>
  );
}

const ActiveCouponsList = observer(function ActiveCouponsList() {
  const store = useMyActiveCouponsStore();
  useUpToDate(store.getScreenData);
  useSeen(store.activeCoupons);
  const placeholder = <CardsSkeleton rows={2} pictureHeight={PICTURE_HEIGHT} />;
  return (
    <List
      // As a tab it stays mounted: after a purchase it begins at its top again, where the new coupon is.
      key={store.rootStore.screens.storeMyCoupons.couponPurchases.boughtAt}
      load={store.load}
      data={store.activeCoupons}
      keyExtractor={({ couponId }) => String(couponId)}
      renderItem={({ item }) => <ActiveCouponCard coupon={item} />}
      placeholder={placeholder}
      ListHeaderComponent={store.load.error && store.activeCoupons.length > 0 ? <OldListNote /> : null}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      ListEmptyComponent={
        <NoCoupons
          load={store.load}
          placeholder={placeholder}
          isReported={getIsCorvenaOrg()}
          picture={
            getIsCorvenaOrg() ? (
              <ServedPicture
                name="rewardsLogo"
                standIn={<Illustration pictures={[wrappedGift, shoppingBags]} size={170} />}
                style={styles.rewards}
              />
            ) : (
              <Illustration pictures={[admissionTickets, shoppingBags]} size={170} />
            )
          }
          title={t('MyActiveCoupons:emptyState.description')}
        />
      }
    />
  );
});

const styles = StyleSheet.create({ list: { paddingBottom: 30 }, rewards: { minHeight: 170 } });
