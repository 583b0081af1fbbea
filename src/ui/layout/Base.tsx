import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';

interface Props extends PropsWithChildren {
  /** The edition's own segment, on screens shown before login. */
  notLoggedsegmentId?: number | null;
}

/** The outermost container of a screen: white, or clear for the Merova segment. */
export const Base = observer(function Base({ children, notLoggedsegmentId }: Props) {
  const { userInfoStore } = useRootStore();
  const isMerova = [userInfoStore.segmentId, notLoggedsegmentId].includes(MEROVA_SEGMENT_ID);
  return <View style={isMerova ? styles.merova : styles.white}>{children}</View>;
});

const styles = StyleSheet.create({
  merova: { flex: 1 },
  white: { flex: 1, backgroundColor: 'white' },
});
