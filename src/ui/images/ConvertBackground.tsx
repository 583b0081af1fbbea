import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import convertBackground from '@/resources/pictures/shared/convert-background.svg';
import { ServedPicture } from '../served/ServedPicture';

/** The dark ground of the area where steps become coins. */
export function ConvertBackground({ children }: PropsWithChildren) {
  return (
    <View style={styles.area}>
      <ServedPicture name="convertGround" standIn={convertBackground} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, width: '100%', paddingVertical: 15, borderRadius: 5, overflow: 'hidden' },
});
