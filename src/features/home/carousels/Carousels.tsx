import { observer } from 'mobx-react-lite';
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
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

/** As many as can be in sight before the user scrolls. The others are drawn after the first frame. */
const FIRST_CAROUSELS = 2;

/** A home's stack of coupon carousels, in the edition's order and look. */
export const Carousels = observer(function Carousels({ lists, carouselNamesById }: Props) {
  const user = useRootStore().userInfoStore;
  const carousels = getShownCarousels(lists, user, carouselNamesById);
  const drawnCount = Math.max(FIRST_CAROUSELS, useDeferredValue(carousels.length, 0));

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
    </View>
  );
});

const styles = StyleSheet.create({ stack: { gap: 8, marginTop: 8 } });
