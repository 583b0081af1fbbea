import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { ServedPicture } from '@/ui/served/ServedPicture';

/** Takes the room that a card's texts leave, with a mark that says the card opens. */
export function CardPicture({ uri, children }: PropsWithChildren<{ uri: string | undefined }>) {
  return (
    <View style={styles.box}>
      <ImageWithCache uri={uri} style={StyleSheet.absoluteFill} />
      {children}
      <ServedPicture
        name="corvenaMagnifier"
        standIn={
          <View style={styles.mark}>
            <Icon name="expand-outline" size={17} color={theme.text} />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: theme.tint },
  mark: { position: 'absolute', top: 10, end: 10, padding: 6, borderRadius: 16, backgroundColor: theme.surface },
});
