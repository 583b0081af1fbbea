import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { useRootStore } from '@/core/rootStore';
import { PENDRIX_US_SEGMENT_ID } from '@/core/segmentIds';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { Carousels } from '../carousels/Carousels';
import { PADDING } from '../carousels/CouponsCarousel';
import { getShownCarousels } from '../carousels/shownCarousels';

const GAP = 10;
const TITLE_HEIGHT = 30;
const CARD_HEIGHT = 100;
const ROW_HEIGHT = TITLE_HEIGHT + CARD_HEIGHT + 2 * GAP;

/**
 * The generic home's carousels. While it loads, the others keep their last; Pendrix, and a first start, show a shape. That is
 * as high as what it stands in for, so that whoever comes back to the app keeps their place on the page.
 */
export const HomeCarousels = observer(function HomeCarousels() {
  const { userInfoStore, screens } = useRootStore();
  const { storeHome } = screens;
  const [height, setHeight] = useState(0);
  const isPendrix = getAppType() === appTypes.PENDRIX;
  if (!storeHome.isAwaitingData || !(isPendrix || getShownCarousels(storeHome, userInfoStore).length === 0))
    return (
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <Carousels lists={storeHome} />
      </View>
    );

  return (
    <Skeleton
      testID="homeCarouselsLoader"
      sweepsTo={userInfoStore.segmentId === PENDRIX_US_SEGMENT_ID ? 'right' : 'left'}
      style={[styles.loader, { minHeight: height }]}
    >
      {Array.from({ length: Math.floor(height / ROW_HEIGHT) || 1 }, (_, row) => (
        <View key={row} style={styles.row}>
          <Bone width={250} height={TITLE_HEIGHT} radius={5} />
          <View style={styles.cards}>
            <Bone width={150} height={CARD_HEIGHT} radius={5} />
            <Bone width={150} height={CARD_HEIGHT} radius={5} />
          </View>
        </View>
      ))}
    </Skeleton>
  );
});

const styles = StyleSheet.create({
  loader: { gap: GAP, paddingTop: GAP, paddingHorizontal: PADDING },
  row: { gap: GAP },
  cards: { flexDirection: 'row', gap: 20 },
});
