import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { EachTimeSeen } from '@/ui/lists/EachTimeSeen';
import { Boundary } from '@/ui/states/Boundary';
import type { CarouselLists } from './carouselOrder';
import { CarouselSection } from './CarouselSection';
import { CarouselSelfSegment } from './CarouselSelfSegment';
import { carouselTypes } from './contract';
import { type CarouselNames, getShownCarousels } from './shownCarousels';

interface Props {
  lists: CarouselLists;
  carouselNamesById?: CarouselNames;
}

/** As many as can be in sight before the user scrolls. The others are drawn as they come near, as many at a time. */
const AT_ONCE = 2;
/** About the height of one. The page keeps this much room for each that is not drawn yet. */
const ROOM = 260;

/** A home's stack of coupon carousels, in the edition's order and look. */
export const Carousels = observer(function Carousels({ lists, carouselNamesById }: Props) {
  const user = useRootStore().userInfoStore;
  const carousels = getShownCarousels(lists, user, carouselNamesById);
  const [drawnCount, setDrawnCount] = useState(AT_ONCE);
  const waitingCount = Math.max(carousels.length - drawnCount, 0);

  return (
    <View testID="homeCarousels" style={styles.stack}>
      {carousels.slice(0, drawnCount).map((carousel) => {
        const isSegment = carousel.categoryId === carouselTypes.CATEGORY_SEGMENT;
        return (
          // A category's own carousel may share its id with the hot, new or online one.
          <Boundary key={`${carousel.origin}-${carousel.categoryId}`} tag="drawCarousel" subject={carousel.items}>
            {isSegment && user.isSelfServiceSegment ? (
              <CarouselSelfSegment />
            ) : (
              <CarouselSection carousel={carousel} isShowOnlySegmentCarousel={isSegment && carousels.length === 1} />
            )}
          </Boundary>
        );
      })}
      {waitingCount > 0 && (
        <View style={{ height: waitingCount * ROOM }}>
          <EachTimeSeen key={drawnCount} onSeen={() => setDrawnCount(drawnCount + AT_ONCE)} style={styles.near} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  stack: { gap: 8, marginTop: 8 },
  // Reaches back over what is drawn, so that the next ones are ready about a screen before they show.
  near: { position: 'absolute', top: -1200, bottom: 0, start: 0, end: 0, pointerEvents: 'none' },
});
