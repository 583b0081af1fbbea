import type { ImageStyle, ViewStyle } from 'react-native';
import type { ServedPictureName } from '../served/all';

/** A main picture and up to two small ones beside it. */
export type Scene = readonly [main: number, second?: number, third?: number];

/** Where a picture stands: the styles that pictures and views have in common. */
export type PictureStyle = ImageStyle & ViewStyle;

interface SuppliedPicture {
  /** The operator's file in its place. */
  served?: ServedPictureName;
}

interface SinglePicture extends SuppliedPicture {
  source: number;
  width?: number;
  height?: number;
  widthPercentage?: number;
  ratio?: number;
  tintColor?: string;
  /** Words drawn over the picture. */
  caption?: string;
  style?: PictureStyle;
}

interface ScenePicture extends SuppliedPicture {
  scene: Scene;
  widthPercentage: number;
  style?: PictureStyle;
}

export type Picture = SinglePicture | ScenePicture;

/** The tabs of the generic bar. */
export type Tab = 'home' | 'store' | 'myCoupons' | 'community' | 'activities';

export type PictureName =
  | `${Tab}Icon`
  | `${Tab}IconActive`
  | 'searchIcon'
  | 'coinImage'
  | 'moneyBagImage'
  | 'moneyTicketIcon'
  | 'bottomLeftImage'
  | 'topBarLogo'
  | 'coinButtonImage'
  | 'coinButtonImageWithText'
  | 'coinButtonUpperLogo'
  | 'rightSideComponent'
  | 'leftSideComponent'
  | 'notEnoughStepsShoes'
  | 'depositModalImg'
  | 'locationModalImg'
  | 'deleteActiveCouponImg'
  | 'deleteCouponImg'
  | 'modalWeeklyBonusImg'
  | 'modalTotalCouponsImg'
  | 'modalTotalCoinsImg'
  | 'modalTotalMoneySavedImg'
  | 'modalImgFacebookLike1'
  | 'modalImgFacebookLike2'
  | 'modalMandatoryJsImg'
  | 'modalRegistrationGiftImg'
  | 'modalRegistrationGiftOutOfStockImg'
  | 'switchDeviceModalImg'
  | 'switchDeviceBlockedErrorIcon'
  | 'errorPhoneIcon';

/** What belongs to one client. An entry that a set leaves out is not shown. */
export interface EditionComponents extends Partial<Record<PictureName, Picture>> {
  coinButtonImgSrc?: number;
  pulseCircleBackgroundColor?: string;
  /** Whether the home offers its shortcut to the monthly leaders. */
  shortcutToMonthly?: boolean;

  // The modal that deletes an active coupon.
  btnStyle?: ViewStyle;
  cancelText?: string;
  reverseButtons?: boolean;
  isNoBottomComponent?: boolean;
}
