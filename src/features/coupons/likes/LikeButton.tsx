/*
 * Draws the round heart button that lies over a coupon's picture. It keeps no state: the parent
 * passes isLike and changes it after onPress, and the icon and the spoken label follow.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { getCustomizeComponents } from '../cards/cardLook';

interface Props {
  /**
   * Undefined counts as not liked: an outlined heart, labelled with the action "like".
   */
  isLike?: boolean;
  onPress: () => unknown;
  /** Its place on the picture. */
  styleLikeButton: StyleProp<ViewStyle>;
}

/** The round heart of a coupon. */
export const LikeButton = observer(function LikeButton({ isLike, onPress, styleLikeButton }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  return (
    <PlatformTouchable
      accessibilityLabel={t(isLike ? 'catalogue:unlike' : 'catalogue:like')}
      testID="likeButton"
      onPress={onPress}
      style={[styles.likeButton, styleLikeButton]}
    >
      <Icon name={isLike ? 'heart' : 'heart-outline'} size={27} color={getCustomizeComponents(segmentId).heartColor} />
    </PlatformTouchable>
  );
});

/**
 * A radius of 25 is half of the 50-point side, which makes the circle. The parent's style comes
 * later in the array, so it can set the place and override these values.
 */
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
});
