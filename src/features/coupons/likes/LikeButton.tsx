import { observer } from 'mobx-react-lite';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { getCustomizeComponents } from '../cards/cardLook';
import type { DisplayAttributesCouponType } from '../catalogue/couponType';

interface Props {
  isLike?: boolean;
  onPress: () => unknown;
  /** On a card's photo. Otherwise it stands on the lower edge of the coupon page's picture. */
  isLikedCard?: boolean;
  displayAttributesCouponType?: DisplayAttributesCouponType | null;
  /** Another place. */
  styleLikeButton?: StyleProp<ViewStyle>;
}

/** The round heart of a coupon. */
export const LikeButton = observer(function LikeButton({
  isLike,
  onPress,
  isLikedCard,
  displayAttributesCouponType,
  styleLikeButton,
}: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  const onPage = [
    styles.likeButtonWrapper,
    segmentId == null && styles.likeBtnNextToShareBtn,
    displayAttributesCouponType?.textPatch?.isDisplayed && styles.textPatch,
  ];
  return (
    <PlatformTouchable
      accessibilityLabel={t(isLike ? 'catalogue:unlike' : 'catalogue:like')}
      testID="likeButton"
      onPress={onPress}
      style={[styles.likeButton, isLikedCard ? styles.likeButtonWrapperForCard : onPage, styleLikeButton]}
    >
      <Icon name={isLike ? 'heart' : 'heart-outline'} size={27} color={getCustomizeComponents(segmentId).heartColor} />
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({
  likeButton: {
    position: 'absolute',
    zIndex: 200,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  // Below a card's ribbon or countdown.
  likeButtonWrapperForCard: { top: 26, start: 10 },
  likeButtonWrapper: { top: 200, end: 20 },
  likeBtnNextToShareBtn: { top: 195, end: 75 },
  textPatch: { top: 215 },
});
