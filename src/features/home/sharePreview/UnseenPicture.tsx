import type { PropsWithChildren, Ref } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { scale } from '@/editions/scale';

/** Lays a picture out where nobody sees it, so that `shareView` can capture it without a preview. */
export function UnseenPicture({ ref, children }: PropsWithChildren<{ ref: Ref<ViewInstance> }>) {
  return (
    <View aria-hidden style={styles.clip}>
      <View ref={ref} collapsable={false} style={styles.picture}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { position: 'absolute', top: 0, start: 0, width: 0, height: 0, overflow: 'hidden' },
  picture: { position: 'absolute', width: scale(288), height: scale(436) },
});
