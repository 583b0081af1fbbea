import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { CommonImage } from '@/ui/images/CommonImage';
import { useLoop } from '@/ui/motion/useLoop';
import { ServedPicture } from '@/ui/served/ServedPicture';

const WIGGLE: CSSAnimationProperties = {
  animationName: {
    '0%, 30%, 100%': { transform: [{ rotate: '0deg' }] },
    '6%, 18%': { transform: [{ rotate: '-12deg' }] },
    '12%, 24%': { transform: [{ rotate: '12deg' }] },
  },
  animationDuration: '2.5s',
};

/** A gift that gives a shake now and then. */
export function GiftIcon() {
  const gift = (
    <Animated.View style={useLoop(WIGGLE)}>
      <CommonImage source={wrappedGift} width={32} height={32} />
    </Animated.View>
  );
  return <ServedPicture name="competitionGift" standIn={gift} width={44} />;
}
