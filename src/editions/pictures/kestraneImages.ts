import kestraneEmptyLiked from '@/resources/pictures/brands/kestrane/empty-liked.svg';
import kestraneEmptyPurchased from '@/resources/pictures/brands/kestrane/empty-purchased.svg';
import kestraneGiftCode from '@/resources/pictures/brands/kestrane/gift-code.svg';
import kestraneGroup from '@/resources/pictures/brands/kestrane/group.svg';
import kestraneWatch from '@/resources/pictures/brands/kestrane/watch.svg';

/** The Kestrane client's own versions of shared pictures. */
export const kestraneImages = {
  kestraneWatch,
  kestraneGiftCodeImg: kestraneGiftCode,
  kestraneEmptyPurchasedImg: kestraneEmptyPurchased,
  kestraneEmptyLikedImg: kestraneEmptyLiked,
  kestraneCommunityGroupsImg: kestraneGroup,
};
