import halvrenAuctionsEmpty from '@/resources/pictures/brands/halvren/auctions-empty.svg';
import halvrenEmptyLiked from '@/resources/pictures/brands/halvren/empty-liked.svg';
import halvrenEmptyPurchased from '@/resources/pictures/brands/halvren/empty-purchased.svg';
import halvrenGiftCode from '@/resources/pictures/brands/halvren/gift-code.svg';
import halvrenGroupDetails from '@/resources/pictures/brands/halvren/group-details.svg';
import halvrenGroupMember from '@/resources/pictures/brands/halvren/group-member.svg';
import halvrenGroup from '@/resources/pictures/brands/halvren/group.svg';
import halvrenNewGroup from '@/resources/pictures/brands/halvren/new-group.svg';
import halvrenSmallPhone from '@/resources/pictures/brands/halvren/small-phone.svg';
import halvrenCoin from '@/resources/pictures/coins/halvren.svg';

/** The Halvren client's own versions of shared pictures. */
export const halvrenImages = {
  halvrenCoin,
  halvrenAuctionsEmptyStateImg: halvrenAuctionsEmpty,
  halvrenSmallPhoneIcon: halvrenSmallPhone,
  halvrenBoughtCouponsEmptyStateImg: halvrenEmptyPurchased,
  halvrenLikedCouponsEmptyStateImg: halvrenEmptyLiked,
  halvrenGiftImg: halvrenGiftCode,
  halvrenGroupDetailsHandsImg: halvrenGroupDetails,
  halvrenGroupMemberImg: halvrenGroupMember,
  halvrenAllUsers: halvrenGroup,
  halvrenNewGroupGroupsCircleImg: halvrenNewGroup,
};
