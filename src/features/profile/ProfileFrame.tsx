import type { PropsWithChildren, ReactNode, Ref } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_LIGHT_BLUE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { useTrueRecord } from '@/navigation/focus';
import { Card } from '@/ui/cards/Card';
import { FormScroll } from '@/ui/fields/FormScroll';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';

const STATUS_BAR_COLOR = byEdition({ default: undefined, MEROVA: MEROVA_LIGHT_BLUE });

interface Props extends PropsWithChildren {
  topBar: ReactNode;
  /** The save button of a long form, which stays in view. */
  footer?: ReactNode;
  scrollRef?: Ref<ScrollViewInstance>;
  testID: string;
}

/** A screen of the user's own details: its top bar over a form that scrolls clear of the keyboard. */
export function ProfileFrame({ topBar, footer, scrollRef, testID, children }: Props) {
  useTrueRecord();
  return (
    <View testID={testID} style={styles.screen}>
      <CrossPlatformStatusBar backgroundColor={STATUS_BAR_COLOR} />
      {topBar}
      <FormScroll ref={scrollRef} contentContainerStyle={styles.form}>
        {children}
      </FormScroll>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </View>
  );
}

/** Fields that belong together. */
export function FieldsCard({ children }: PropsWithChildren) {
  return <Card style={styles.card}>{children}</Card>;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.background },
  form: { gap: 16, padding: 16, paddingBottom: 28 },
  footer: { paddingHorizontal: 16, paddingVertical: 12, borderTopWidth: 1, borderColor: theme.border },
  card: { gap: 16 },
});
