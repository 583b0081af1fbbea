import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import type { CarouselLists } from './carouselOrder';
import { CarouselSection } from './CarouselSection';
import { CarouselSelfSegment } from './CarouselSelfSegment';
import { carouselTypes } from './contract';
import { type CarouselNames, getShownCarousels } from './shownCarousels';

interface Props {
  lists: CarouselLists;
  carouselNamesById?: CarouselNames;
}

/** A home's stack of coupon carousels, in the edition's order and look. */
export const Carousels = observer(function Carousels({ lists, carouselNamesById }: Props) {
  const user = useRootStore().userInfoStore;
  const carousels = getShownCarousels(lists, user, carouselNamesById);

  return (
    <View testID="homeCarousels" style={styles.stack}>
      {carousels.map((carousel) => {
        // A category's own carousel may share its id with the hot, new or online one.
        const key = `${carousel.origin}-${carousel.categoryId}`;
        const isSegment = carousel.categoryId === carouselTypes.CATEGORY_SEGMENT;
        if (isSegment && user.isSelfServiceSegment) return <CarouselSelfSegment key={key} />;
        return (
          <CarouselSection
            key={key}
            carousel={carousel}
            isShowOnlySegmentCarousel={isSegment && carousels.length === 1}
          />
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({ stack: { gap: 8, marginTop: 8 } });
