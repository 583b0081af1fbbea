import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { Illustration } from '@/ui/images/Illustration';
import { TextMedCentered } from '@/ui/text/texts';

/** Fills a card that has nothing of its own to show. */
export function NoticeCard({ picture, text }: { picture: number; text: string }) {
  return (
    <View style={styles.card}>
      <Illustration pictures={[picture]} size={120} />
      <TextMedCentered color={theme.text}>{text}</TextMedCentered>
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1, justifyContent: 'center', gap: 12, padding: 20 } });
