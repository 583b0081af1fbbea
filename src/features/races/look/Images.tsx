import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonImage } from '@/ui/images/CommonImage';
import { raceAssets } from './raceAssets';

/** Bunting, tinsel and fireworks across the top of the parent. Draw it first, so that it lies behind the content. */
export function Images() {
  return (
    <View style={styles.band}>
      <CommonImage source={raceAssets.tinselAndFireWork} width="100%" height="100%" />
    </View>
  );
}

/** Streamers to both sides of what it holds. */
export function Tinsel({ children }: PropsWithChildren) {
  return (
    <View style={styles.tinsel}>
      <View style={styles.streamers}>
        <CommonImage source={raceAssets.tinsel} widthPercentage={94} ratio={2.94} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  tinsel: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  streamers: { position: 'absolute', pointerEvents: 'none' },
  band: { position: 'absolute', top: 0, start: 0, end: 0, aspectRatio: 4, pointerEvents: 'none' },
});
