/*
 * Switches between a centred spinner and its children by `isFetching`. The children are not
 * mounted while it waits, so any state they hold is lost when fetching starts again.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { convertAppTypeToSegment } from '@/editions/segments';
import { Spinner } from '@/ui/states/Spinner';
import { getSpinnerColorBySegmentId } from './spinnerColor';

interface Props extends PropsWithChildren {
  isFetching: boolean;
  /**
   * Goes before the edition's colour, which is looked up only if this is null or undefined.
   */
  incomingColor?: string;
}

/** Fills its parent with a spinner in the edition's colour while `isFetching`, and with its children afterwards. */
export const LoadingSpinner = observer(function LoadingSpinner({ isFetching, incomingColor, children }: Props) {
  // Has to stay above the early return: hooks must run in the same order whether or not it is
  // fetching.
  const rootStore = useRootStore();
  if (!isFetching) return <View style={styles.root}>{children}</View>;

  const color = incomingColor ?? getSpinnerColorBySegmentId(convertAppTypeToSegment(), rootStore);
  return (
    <View style={[styles.root, styles.waiting]}>
      <Spinner size="large" color={color} />
    </View>
  );
});

const styles = StyleSheet.create({
  root: { flex: 1 },
  waiting: { minHeight: 80, justifyContent: 'center' },
});
