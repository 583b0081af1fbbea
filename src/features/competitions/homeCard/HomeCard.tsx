import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RED_LIGHT_2 } from '@/editions/colors';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { ExpandMark } from '@/ui/cards/ExpandMark';
import { Caption, Strong } from '@/ui/text/typography';

interface Props extends PropsWithChildren {
  onPress: () => unknown;
  /** Stands outside the pressable body, since it holds a button of its own. */
  footer?: ReactNode;
  testID: string;
}

/** The inside of a card of the Corvena home. The slider gives it its surface. */
export function HomeCard({ onPress, footer, testID, children }: Props) {
  return (
    <View style={styles.card}>
      <PlatformTouchable onPress={onPress} testID={testID} style={styles.body}>
        {children}
      </PlatformTouchable>
      {footer}
    </View>
  );
}

interface TitleProps {
  title: string;
  /** Before the title. */
  leading?: ReactNode;
  /** In red at the row's end, in place of the mark that says the card opens. */
  note?: string;
}

export function HomeCardTitle({ title, leading, note }: TitleProps) {
  return (
    <View style={styles.titleRow}>
      {leading}
      <Strong numberOfLines={1} style={styles.title}>
        {title}
      </Strong>
      {note ? <Caption color={RED_LIGHT_2}>{note}</Caption> : <ExpandMark />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, alignSelf: 'stretch', gap: 8, padding: 12 },
  body: { flexGrow: 1, justifyContent: 'space-between', gap: 4 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 18 },
});
