import { observer } from 'mobx-react-lite';
import { t, type TextKey } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { couponTypesScreens } from '@/navigation/couponTypesScreens';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Body } from '@/ui/text/typography';
import { useAuctionLook } from '../look/auctionLook';
import { useStoreAuctionInfo } from './StoreAuctionInfo';

interface Props {
  text: TextKey;
  /** One of `performanceDataForBusinessOrigins`. */
  origin?: number;
  /** Makes it plain underlined text of this colour, in place of the edition's link. */
  color?: string;
  onLeave?: () => void;
  testID?: string;
}

/** A link to the coupons of the auction's business, while it sells any. */
export const BusinessCoupons = observer(function BusinessCoupons({ text, origin, color, onLeave, testID }: Props) {
  const { auction } = useStoreAuctionInfo();
  const { link } = useAuctionLook();
  if (!auction?.businessName || !auction.extra?.doesBusinessHasActiveCoupons) return null;
  const { businessId, businessName, businessLogo } = auction;

  function open() {
    navigate(routes.COUPON_TYPES, { businessId, origin, type: couponTypesScreens.NEW_BUSINESS, businessLogo });
    onLeave?.();
  }

  return (
    <PlatformTouchable role="link" testID={testID} hitSlop={8} onPress={open}>
      <Body isCentered style={color ? { color, textDecorationLine: 'underline' } : link}>
        {t(text, { business: businessName, businessName })}
      </Body>
    </PlatformTouchable>
  );
});
