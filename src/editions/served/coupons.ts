/*
 * Describes the pictures for finding, buying, keeping and deleting coupons, for inviting others
 * and for gift codes. Some entries have one file for everyone, while others have no default path
 * and name files only for certain clients or editions. The keys pass unchanged into
 * `servedPictures`.
 */
import { ground, picture } from './types';

/**
 * Covers the three gift code pictures of `TUSLAN`; the one for deleting a coupon lies one folder
 * higher and has its path written out.
 */
const TUSLAN_GIFT_CODE = 'segment/36+-+tuslan+app/giftCodeScreen';

/**
 * Builds one path for each listed edition from the kind of contact: `phone` gives
 * `assets/couponInfo/halvren_phone.png` for `HALVREN`. A new kind therefore needs a file for all
 * four. The key `CORVENA_ORG` goes with the shorter file prefix `corvena_`.
 */
const contactIcons = (kind: string) => ({
  PENDRIX: { path: `assets/couponInfo/pendrix_${kind}.png` },
  HALVREN: { path: `assets/couponInfo/halvren_${kind}.png` },
  TUSLAN: { path: `assets/couponInfo/tuslan_${kind}.png` },
  CORVENA_ORG: { path: `assets/couponInfo/corvena_${kind}.png` },
});

/**
 * Where the path is `undefined`, the proportion and width still stand as defaults, and a variant
 * may change them. In `giftCode` the `TUSLAN` variant gives a path alone, while `CORVENA_ORG` also
 * sets 1.4418 and 40: of 360, that is 144 by about 100, against 108 by about 106 for the defaults.
 * `giftCodeRefused` names a file for `TUSLAN` only, so anyone else has no path in this table.
 */
export const couponsPictures = {
  kestraneEmptySearch: picture('Kestrane: no coupon was found', 'assets/empty_search_kestrane.png', 1, 40),
  kestraneNothingBought: picture('Kestrane: no coupon was bought yet', 'assets/kestrane_empty_purchased.png', 0.62, 50),
  kestraneNothingLiked: picture('Kestrane: no coupon is liked yet', 'assets/kestrane_empty_liked.png', 0.68, 50),
  rewardsLogo: picture('Corvena: my rewards, without any', 'corvena_org/RewardsLogoCorvenaOrg.png', 2.9, 80),
  lockedCouponCard: ground(
    'Merova: my coupons, one won in a challenge',
    'merovaChallenge/coupon_card_background_locked.png',
    340 / 150,
  ),

  deleteActiveCoupon: picture('Deleting a coupon in use', undefined, 0.885, 23, {
    clients: { TUSLAN: { path: 'segment/36+-+tuslan+app/tuslan_delete_coupon_1.png' } },
    editions: {
      CORVENA_ORG: { path: 'corvena_org/delete_active_coupon_img.png', ratio: 1.15126, widthPercentage: 35 },
    },
  }),

  purchaseBlocked: picture('Corvena: purchases are blocked', 'corvena_org/corvena_block_to_purchase.png', 0.69, 15),
  outOfBudget: picture('Corvena: the budget is used up', 'corvena_org/modal_out_of_budget.png', 1.45, 45),
  colorChoice: picture('Corvena: choosing a colour', 'corvena_org/couponInfo/Color.png', 0.975, 6),
  sizeChoice: picture('Corvena: choosing a size', 'corvena_org/couponInfo/Size.png', 0.975, 6),
  severalBought: picture('Several coupons were bought', 'pendrix/giftImagePendrix.png', 1, 27.8),

  businessWebsite: picture('Coupon page: the way to the business’s website', undefined, 1, 6, {
    editions: contactIcons('website'),
  }),
  businessPhone: picture('Coupon page: the way to call the business', undefined, 1, 6, {
    editions: contactIcons('phone'),
  }),

  referralGift: picture('Corvena: invite and earn, the gift', 'inviteAndEarnCorvenaOrg/giftImg.png', 1.51, 30),
  referralShare: picture('Corvena: invite and earn, the top bar', 'inviteAndEarnCorvenaOrg/shareAFriendIcon.png', 1, 8),

  giftCode: picture('Gift code: the picture', undefined, 1.02, 30, {
    clients: { TUSLAN: { path: `${TUSLAN_GIFT_CODE}/tuslan_gift_code.png` } },
    editions: { CORVENA_ORG: { path: 'corvena_org/corvena_gift_main_image.png', ratio: 1.4418, widthPercentage: 40 } },
  }),
  giftCodeTopBar: picture('Corvena: gift code, the top bar', 'corvena_org/gift_code_top_bar.png', 1.5, 7.5),
  giftCodeAccepted: picture('Gift code: it was accepted', undefined, 0.87, 30, {
    clients: { TUSLAN: { path: `${TUSLAN_GIFT_CODE}/tuslan_gift_code_ok.png` } },
    editions: {
      CORVENA_ORG: { path: 'corvena_org/gift_code_success_modal_pic.png', ratio: 1.1379, widthPercentage: 35 },
    },
  }),
  giftCodeRefused: picture('Gift code: it was refused', undefined, 0.74, 30, {
    clients: { TUSLAN: { path: `${TUSLAN_GIFT_CODE}/tuslan_gift_code_error.png` } },
  }),
};
