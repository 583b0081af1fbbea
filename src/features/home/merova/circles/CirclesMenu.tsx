import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { t } from '@/core/i18n/t';
import type { CardName } from '@/features/health/cards/cardTables';
import { TextSmallMerova } from '@/ui/text/texts';
import { TourZone } from '@/ui/tour/TourZone';
import { CirclesMenuItem } from './CirclesMenuItem';
import { DailyScore } from './DailyScore';
import { CIRCLE_SIZE, RING_SIZE } from './ringSize';
import type { Ring } from './useRing';

interface Props {
  cards: CardName[];
  ring: Ring;
  /** No circle of today is chosen, so the gap at the bottom says what to do. */
  isIdle: boolean;
}

/** The ring of circles around the score. The score lies outside the gesture, so a drag on it scrolls the page. */
export function CirclesMenu({ cards, ring, isIdle }: Props) {
  const { contentOpacity } = ring;
  const fading = useAnimatedStyle(() => ({ opacity: contentOpacity.get() }));
  return (
    <TourZone name="step2" style={styles.ring}>
      <GestureDetector gesture={ring.gesture}>
        <View collapsable={false} testID="merovaRing" style={styles.ring}>
          <View style={styles.track} />
          <Animated.View style={[styles.hint, fading]}>
            {isIdle && <TextSmallMerova isCentered>{t('HomeMerova:circles.hint')}</TextSmallMerova>}
          </Animated.View>
          {cards.map((name, index) => (
            <CirclesMenuItem key={name} name={name} index={index} count={cards.length} ring={ring} />
          ))}
        </View>
      </GestureDetector>
      <DailyScore />
    </TourZone>
  );
}

const styles = StyleSheet.create({
  ring: { width: RING_SIZE, height: RING_SIZE, alignSelf: 'center' },
  track: {
    position: 'absolute',
    inset: 10,
    borderRadius: RING_SIZE / 2,
    borderWidth: CIRCLE_SIZE - 20,
    borderColor: 'rgba(255, 255, 255, 0.35)',
  },
  hint: { position: 'absolute', bottom: 0, start: 0, end: 0, height: CIRCLE_SIZE, justifyContent: 'center' },
});
