import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { t } from '@/core/i18n/t';
import { MEROVA_LIGHT_GREY_2 } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { cardIcons } from '@/features/health/cards/cardIcons';
import type { CardName } from '@/features/health/cards/cardTables';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { useGlidingValue } from '@/ui/progress/useGlidingValue';
import { cardCircles, getCirclePercentage } from './cardCircles';
import { getAngle, getOffset } from './ringAngles';
import { CIRCLE_SIZE, ORBIT_RADIUS } from './ringSize';
import type { Ring } from './useRing';

const FADE_MS = 450;
const ICON_SIZE = CIRCLE_SIZE * 0.48;

interface Props {
  name: CardName;
  index: number;
  count: number;
  ring: Ring;
}

/** One measurement's circle. It orbits with the ring and stays upright; the circles appear one after another. */
export const CirclesMenuItem = observer(function CirclesMenuItem({ name, index, count, ring }: Props) {
  const store = useHomeMerovaStore();
  const percentage = getCirclePercentage(store, name);
  const label = t('HomeMerova:circles.circle', { name: t(`HomeMerova:${name}.title`), percentage });

  const { angle } = ring;
  const place = -getAngle(index, count);
  const wait = (index * FADE_MS) / count;
  const opacity = useGlidingValue(1, FADE_MS, wait);
  const orbit = useAnimatedStyle(() => {
    const { x, y } = getOffset(place + angle.get(), ORBIT_RADIUS);
    return { opacity: opacity.get(), transform: [{ translateX: x }, { translateY: y }] };
  });

  return (
    <Animated.View style={[styles.place, orbit]}>
      <PlatformTouchable
        aria-label={label}
        aria-expanded={store.openCard === name}
        testID={`merovaCircle-${name}`}
        onPress={() => ring.onPressCircle(index)}
        underlayColor="transparent"
        style={styles.disc}
      >
        <View aria-hidden style={styles.face}>
          <ProgressRing
            percentage={percentage}
            size={CIRCLE_SIZE - 6}
            strokeWidth={5}
            rotation={180}
            color={cardCircles[name].color}
            trackColor={MEROVA_LIGHT_GREY_2}
            delay={wait}
            accessibilityLabel={label}
          >
            <CommonImage source={cardIcons[name]} width={ICON_SIZE} height={ICON_SIZE} />
          </ProgressRing>
        </View>
        {percentage === 100 && (
          <View style={styles.tick}>
            <Icon name="check" size={11} color={theme.surface} />
          </View>
        )}
      </PlatformTouchable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  place: { position: 'absolute', top: ORBIT_RADIUS, start: ORBIT_RADIUS },
  disc: { padding: 3, borderRadius: CIRCLE_SIZE / 2, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  face: { pointerEvents: 'none' },
  tick: {
    position: 'absolute',
    top: -1,
    end: -1,
    width: 23,
    height: 23,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 2,
    borderColor: theme.surface,
    backgroundColor: theme.success,
  },
});
