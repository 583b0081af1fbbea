/*
 * Draws placeholder blocks in the layout of an item while it loads. The paragraphs differ in width
 * so that they look like text, and the direction of the sweep depends on the user's segment.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { PENDRIX_US_SEGMENT_ID } from '@/core/segmentIds';
import { Bone, Skeleton } from '@/ui/states/Skeleton';

/** Stands in for an item's picture and three paragraphs. */
export const ArticleLoader = observer(function ArticleLoader() {
  const { segmentId } = useRootStore().userInfoStore;
  return (
    <Skeleton sweepsTo={segmentId === PENDRIX_US_SEGMENT_ID ? 'right' : 'left'} style={styles.root}>
      <Bone height={195} radius={15} style={styles.picture} />
      <View style={styles.paragraphs}>
        <Bone width="80%" height={90} radius={10} />
        <Bone width="95%" height={90} radius={10} />
        <Bone width="85%" height={100} radius={10} />
      </View>
    </Skeleton>
  );
});

/**
 * The picture moves up by as much as its corner radius, 15, which takes its rounded top corners
 * past the upper edge and leaves 180 of its 195 below it.
 */
const styles = StyleSheet.create({
  root: { flex: 1 },
  picture: { marginTop: -15 },
  paragraphs: { gap: 30, padding: 10, paddingTop: 40 },
});
