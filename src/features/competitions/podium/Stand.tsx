/*
 * Places three pieces of content on the steps of a podium picture. The row of places sits above
 * the picture in the layout, and each place is then moved down to its own step.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonImage } from '@/ui/images/CommonImage';
import type { PictureSource } from '@/ui/images/CommonImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import type { Place } from './places';
import { STAND_RATIO, STEP_DEPTHS, STEP_ORDER } from './stands';

interface Props {
  source: PictureSource;
  width: number;
  ratio?: number;
  /** What stands on a place's step. */
  renderPlace: (place: Place) => ReactNode;
}

/** A podium's picture, with something standing on each of its three steps. */
export function Stand({ source, width, ratio = STAND_RATIO, renderPlace }: Props) {
  // A width of 370 at ratio 3.7 gives a height of 100, so the second place moves down 24 and the
  // third 42.
  const height = width / ratio;
  return (
    <View style={[styles.root, { width }]}>
      <View style={[styles.places, getLtrRow()]}>
        {STEP_ORDER.map((place) => (
          <View key={place} style={[styles.place, { top: height * STEP_DEPTHS[place] }]}>
            {renderPlace(place)}
          </View>
        ))}
      </View>
      <CommonImage source={source} width={width} height={height} resizeMode="stretch" />
    </View>
  );
}

/**
 * Lowered places overlap the picture, so the row needs the higher zIndex to stay in front.
 */
const styles = StyleSheet.create({
  root: { alignSelf: 'center' },
  places: { alignItems: 'flex-end', zIndex: 1 },
  place: { flex: 1, alignItems: 'center', paddingBottom: 2 },
});
