import type { Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { isIos } from '@/platform/device';
import { AboveKeyboard } from '../layout/AboveKeyboard';

/** The body of a form: it scrolls clear of the keyboard, and a button takes the first tap while the keyboard is open. */
export function FormScroll({
  contentContainerStyle,
  ...scrollProps
}: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  return (
    // On iOS the scroll view makes room for the keyboard by itself.
    <AboveKeyboard enabled={!isIos()}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        {...scrollProps}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
