/*
 * Draws a footer button that reports the click and then opens the store. The segment chooses the
 * route and the button through `looks`, while the Corvena organisation gets its own button
 * whatever the segment is. Where neither applies, nothing is drawn.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_DARK_BLUE_4 } from '@/editions/colors';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { couponTypesScreens } from '@/navigation/couponTypesScreens';
import { routes } from '@/navigation/routes';
import { CorvenaOrgButton } from '@/ui/buttons/CorvenaOrgButton';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { TuslanButton } from '@/ui/buttons/TuslanButton';
import type { CouponTypesParams } from '../catalogue/screens';
import { sendUserEvent } from '../catalogue/sendUserEvent';

interface Look {
  route: typeof routes.FIND_COUPONS | typeof routes.FIND_COUPONS_NEW;
  Button: typeof PendrixButton;
  backgroundColor?: string;
}

/** The segments that have a store to go to. */
const looks: Parameters<typeof bySegment<Look | undefined>>[1] = {
  default: undefined,
  PENDRIX: { route: routes.FIND_COUPONS, Button: PendrixButton },
  TUSLAN: { route: routes.FIND_COUPONS_NEW, Button: TuslanButton },
  HALVREN: { route: routes.FIND_COUPONS, Button: PendrixButton, backgroundColor: HALVREN_DARK_BLUE_4 },
};

/** Leads from a business or a collection on to the whole store. */
export const ToStoreButton = observer(function ToStoreButton(params: CouponTypesParams) {
  const { type, businessId, couponTypesCollectionId, isFromRegisterGiftModal } = params;
  const look = bySegment(useRootStore().userInfoStore.segmentId, looks);
  // A segment with a look shows the button even from the register-gift modal. Without a look, the
  // button is left to the Corvena organisation, and there the modal hides it.
  if (!look && (!getIsCorvenaOrg() || isFromRegisterGiftModal)) return null;

  function goToStore() {
    // The two events carry different ids: a new business sends `businessId`, and every other type
    // is reported as a collection.
    if (type === couponTypesScreens.NEW_BUSINESS)
      sendUserEvent(analyticsEvents.NEW_BUSINESS_TO_STORE_CLICK, { businessId });
    else sendUserEvent(analyticsEvents.COLLECTION_TO_STORE_CLICK, { collectionId: couponTypesCollectionId });
    // The route follows the segment even under the Corvena button: with PENDRIX it is
    // FIND_COUPONS. The fallback serves a Corvena user whose segment has no look.
    navigate(look?.route ?? routes.FIND_COUPONS_NEW);
  }

  const buttonProps = { testID: 'toStoreButton', onPress: goToStore, style: styles.button };
  return (
    <View style={styles.footer}>
      {look && !getIsCorvenaOrg() ? (
        <look.Button
          {...buttonProps}
          text={t('newBusinessNotification:button.NavigateToCouponsScreen')}
          backgroundColor={look.backgroundColor}
        />
      ) : (
        <CorvenaOrgButton {...buttonProps} text={t('corvenaOrg:couponTypesScreen.button')} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { paddingVertical: 14, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  button: { alignSelf: 'center', width: '85%' },
});
