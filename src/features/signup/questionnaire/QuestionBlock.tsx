/*
 * Stacks a question's text above the control passed as children, with the same spacing for every
 * kind of question. The text has the heading role, so a screen reader can jump from one question
 * to the next.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { createText } from '@/ui/text/createText';

const QuestionText = createText({ fontFamily: theme.fonts.bold, fontSize: 16, color: theme.text });

/** A question over the control that answers it. */
export function QuestionBlock({ text, children }: PropsWithChildren<{ text: string }>) {
  return (
    <View style={styles.block}>
      <QuestionText role="heading">{text}</QuestionText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, marginBottom: 6 },
});
