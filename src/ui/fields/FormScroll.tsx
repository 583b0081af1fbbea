import type { Ref } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native';
import { isIos } from '@/platform/device';

/** The body of a form: it scrolls clear of the keyboard, and a button takes the first tap while the keyboard is open. */
export function FormScroll({
  contentContainerStyle,
  ...scrollProps
}: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  return (
    // On iOS the scroll view makes room for the keyboard by itself.
    <KeyboardAvoidingView enabled={!isIos()} behavior="padding" style={styles.root}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        {...scrollProps}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  content: { flexGrow: 1 },
});
