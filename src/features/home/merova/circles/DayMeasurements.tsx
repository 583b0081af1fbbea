/*
 * Draws the ring of measurement circles for the shown day and, under it, the card of the open
 * measurement. The store's openCard is the shared state: its place in the card list tells useRing
 * where to turn, and a turn that the user made ends in onCircleSelect with the index it reached.
 * The same ring object goes to CirclesMenu, and its opacity also fades the card, so both change
 * together.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { theme } from '@/editions/theme';
import { MeasurementCard } from '@/features/health/cards/MeasurementCard';
import { getMenuCards, onCircleSelect } from '@/features/health/cards/onCircleSelect';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { Gradient } from '@/ui/layout/Gradient';
import { TimePaginator } from '../frame/TimePaginator';
import { cardCircles } from './cardCircles';
import { CirclesMenu } from './CirclesMenu';
import { NO_CIRCLE } from './ringAngles';
import { useRing } from './useRing';

const [SKY, MINT] = theme.gradient;

/** The shown day: its pager, its ring and, hanging from the chosen circle, that measurement's card. */
export const DayMeasurements = observer(function DayMeasurements({
  onCardLayout,
}: {
  onCardLayout: ViewProps['onLayout'];
}) {
  const store = useHomeMerovaStore();
  const { openCard, isTourOn, isShowingTodayData } = store;
  // A card's position in this list is its circle's index for the ring, the menu and
  // onCircleSelect, so all of them must work from the same list and order.
  const cards = getMenuCards(store.isUnderage);
  // Without an open card the index is NO_CIRCLE, which brings the gap to the bottom. An open card
  // that is not in the list gives the same -1 from indexOf.
  const ring = useRing({
    count: cards.length,
    selected: openCard ? cards.indexOf(openCard) : NO_CIRCLE,
    // Runs 420 ms after a press or release, not when the ring merely follows the store. The index
    // is -1 when the ring was let go in its gap.
    onSelectedCircleChanged: (index) => onCircleSelect(store, index),
  });
  const { contentOpacity } = ring;
  // The opacity falls to 0 in 210 ms, stays there for 210 ms and then rises. The selection is
  // reported at 420 ms, so the cards change places while nothing is visible.
  const fading = useAnimatedStyle(() => ({ opacity: contentOpacity.get() }));

  // The key gives each measurement a wrapper of its own, so onLayout reports again even when the
  // next card is exactly as large as the last.
  return (
    <>
      <Gradient colorFrom={SKY} colorTo={MINT} style={styles.hero}>
        {!isTourOn && <TimePaginator />}
        <CirclesMenu cards={cards} ring={ring} isIdle={!openCard && !isTourOn && isShowingTodayData} />
      </Gradient>
      {openCard && (
        <Animated.View key={openCard} onLayout={onCardLayout} style={[styles.card, fading]}>
          <View style={[styles.pointer, { backgroundColor: cardCircles[openCard].color }]} />
          <View style={[styles.frame, { backgroundColor: cardCircles[openCard].color }]}>
            <MeasurementCard name={openCard} closeCard={store.closeAllCards} />
          </View>
        </Animated.View>
      )}
    </>
  );
});

/**
 * The frame's padding shows its colour as a border this wide. Adding the same width to the radius
 * keeps the outer corners parallel to the card's.
 */
const BORDER = 2;

/**
 * The pointer is a square of 18 turned by 45°. Its centre lies 1 below the card's top edge (-8 +
 * 9), so its tip rises about 12 above it, while the frame, drawn later, covers the lower part.
 */
const styles = StyleSheet.create({
  hero: {
    paddingTop: 14,
    paddingBottom: 22,
    // On Android a gradient knows no corners named by start and end, unless it is cut.
    overflow: 'hidden',
    borderBottomStartRadius: 36,
    borderBottomEndRadius: 36,
  },
  card: { marginTop: -8, marginHorizontal: 12 },
  pointer: {
    position: 'absolute',
    top: -8,
    alignSelf: 'center',
    width: 18,
    height: 18,
    borderRadius: 3,
    transform: [{ rotate: '45deg' }],
  },
  frame: { padding: BORDER, borderRadius: theme.radius.card + BORDER },
});
