import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';

interface Props extends PropsWithChildren {
  statusBarColor?: string;
  header?: ReactNode;
  buttons: ReactNode;
}

/** A first-run page of the MEROVA edition: its message in the middle, its buttons at the foot. */
export function MerovaPage({ statusBarColor = theme.surface, header, buttons, children }: Props) {
  return (
    <ScrollView bounces={false} style={styles.page} contentContainerStyle={styles.column}>
      <CrossPlatformStatusBar backgroundColor={statusBarColor} />
      {header}
      <View style={styles.message}>{children}</View>
      <View style={styles.buttons}>{buttons}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: theme.surface },
  column: { flexGrow: 1, alignItems: 'center', gap: 20, paddingHorizontal: 28, paddingTop: 44, paddingBottom: 24 },
  message: { flexGrow: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: 16 },
  buttons: { alignSelf: 'stretch', gap: 8 },
});
