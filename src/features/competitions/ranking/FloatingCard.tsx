import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { Gradient } from '@/ui/layout/Gradient';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { LeaderBoardCard, type LeaderBoardCardProps } from './LeaderBoardCard';

/** The room that a list leaves at its end, so that its last row can be scrolled clear of the floating card. */
export const FLOATING_CARD_ROOM = 90;

interface Props extends Omit<LeaderBoardCardProps, 'fill' | 'badge'> {
  onPress?: () => unknown;
  /** Hints that pressing leads to changing the picture. */
  hasCamera?: boolean;
}

/** The user's own row, over the bottom of the screen. */
export const FloatingCard = observer(function FloatingCard({ onPress, hasCamera, ...card }: Props) {
  const fill = useRootStore().userInfoStore.secondaryColor || theme.highlight;
  const camera = hasCamera && (
    <View style={styles.camera}>
      <ServedPicture name="changeGroupPicture" standIn={<Icon name="camera" size={12} />} width={12} />
    </View>
  );
  const row = <LeaderBoardCard {...card} fill={fill} badge={camera} />;

  return (
    <>
      {/* Android ignores `pointerEvents` on the gradient itself. */}
      <View style={styles.fade}>
        <Gradient flex={1} colorFrom={withOpacity(theme.surface, 0)} colorTo={theme.surface} />
      </View>
      <View accessible={!onPress} style={styles.frame}>
        {onPress ? <PlatformTouchable onPress={onPress}>{row}</PlatformTouchable> : row}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: FLOATING_CARD_ROOM, pointerEvents: 'none' },
  frame: {
    position: 'absolute',
    start: 14,
    end: 14,
    bottom: 15,
    borderRadius: 30,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  camera: {
    position: 'absolute',
    bottom: -2,
    start: -4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: theme.surface,
  },
});
