type Text = string | null;

/** The money part of a price, in shekels. */
export interface PriceInCurrency {
  ils: number | string;
}

/** A ribbon with a short text across a card's top corner. */
export interface TextPatchAttributes {
  isDisplayed?: boolean;
  patchColor?: string;
  textColor?: string;
  text?: { englishText?: string; hebrewText?: string };
}

export interface PatchPlace {
  top?: number;
  right?: number;
  left?: number;
}

/** A picture laid over a corner of a coupon's photo. Widths are percentages of the window's. */
export interface PatchAttributes extends PatchPlace {
  url: string;
  ratio?: number;
  widthPercentageBig?: number;
  widthPercentageSmall?: number;
  smallPatch?: PatchPlace & { widthPercentage: number };
  mediumPatch?: PatchPlace & { widthPercentage: number };
}

export interface DisplayAttributesCouponType {
  textPatch?: TextPatchAttributes;
  timer?: { endAt?: Text };
  patch?: PatchAttributes;
}

/** An offer of a business, as every list gets it. The server sends some fields under several names. */
export interface CouponType {
  couponTypeId: number;
  couponTitle?: string;
  businessId?: number;
  businessName?: string;
  /** Of the business. */
  description?: Text;

  /** The round logo on the card is the first of these three that is there, else `couponImage`. */
  businessLogo?: Text;
  businessImageLink?: Text;
  bussinessImage?: Text;
  couponImage?: Text;
  /** The card's large picture is the first of these three. */
  image?: Text;
  imageLink?: Text;
  imageUrl?: Text;

  coins?: number;
  priceInCurrency?: PriceInCurrency | null;

  location?: Text;
  branchLocation?: Text;
  /** Metres from the position that the list's request sent. */
  distance?: number | null;
  isOnline?: boolean;
  is_online?: boolean;

  isLike?: boolean;
  isFitCredit?: boolean;
  /** Shown to administrators only. */
  score?: number;
  displayAttributesCouponType?: DisplayAttributesCouponType | null;
}

export const getCouponPhoto = (item: CouponType) => item.image || item.imageLink || item.imageUrl;

/** The business's logo, else the one that the card's host knows, else the offer's own picture. */
export const getBusinessLogo = (item: CouponType, hostLogo?: Text) =>
  item.businessLogo || item.businessImageLink || item.bussinessImage || hostLogo || item.couponImage || item.imageUrl;

export const getIsOnline = (item: CouponType) => Boolean(item.isOnline || item.is_online);
