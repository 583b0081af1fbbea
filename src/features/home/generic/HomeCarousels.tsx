import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { useRootStore } from '@/core/rootStore';
import { PENDRIX_US_SEGMENT_ID } from '@/core/segmentIds';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { Carousels } from '../carousels/Carousels';
import { PADDING } from '../carousels/CouponsCarousel';
import { getShownCarousels } from '../carousels/shownCarousels';

/** The generic home's carousels. While it loads, the others keep their last; Pendrix, and a first start, show a shape. */
export const HomeCarousels = observer(function HomeCarousels() {
  const { userInfoStore, screens } = useRootStore();
  const { storeHome } = screens;
  const isPendrix = getAppType() === appTypes.PENDRIX;
  if (!storeHome.isAwaitingData || !(isPendrix || getShownCarousels(storeHome, userInfoStore).length === 0))
    return <Carousels lists={storeHome} />;

  return (
    <Skeleton
      testID="homeCarouselsLoader"
      sweepsTo={userInfoStore.segmentId === PENDRIX_US_SEGMENT_ID ? 'right' : 'left'}
      style={styles.loader}
    >
      <Bone width={250} height={30} radius={5} />
      <View style={styles.cards}>
        <Bone width={150} height={100} radius={5} />
        <Bone width={150} height={100} radius={5} />
      </View>
    </Skeleton>
  );
});

const styles = StyleSheet.create({
  loader: { gap: 10, paddingTop: 10, paddingHorizontal: PADDING },
  cards: { flexDirection: 'row', gap: 20 },
});
