import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonImage } from '@/ui/images/CommonImage';
import { raceAssets } from './raceAssets';
import { RaceText } from './texts';

/** A centred sentence with a coin in the middle. What follows the coin stays on its line. */
export function CoinSentence({ before, after }: { before: ReactNode; after: ReactNode }) {
  return (
    <View style={[styles.row, styles.wrapping]}>
      <RaceText>{before}</RaceText>
      <View style={styles.row}>
        <CommonImage source={raceAssets.coinIcon} widthPercentage={5} ratio={1} />
        <RaceText canShrink>{after}</RaceText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 5 },
  wrapping: { flexWrap: 'wrap' },
});
