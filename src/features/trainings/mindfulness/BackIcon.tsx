import { StyleSheet, View } from 'react-native';
import { TEXT_WHITE } from '@/editions/colors';
import { BackIcon as KitBackIcon } from '@/ui/topBar/BackIcon';

/** A back button that floats over a full-screen picture or video. */
export function BackIcon({ onBackPressed }: { onBackPressed?: () => unknown }) {
  return (
    <View style={styles.frame}>
      <KitBackIcon isMerova buttonColor={TEXT_WHITE} onBackPressed={onBackPressed} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { position: 'absolute', top: 10, start: 11 } });
