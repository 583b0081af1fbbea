import { useRef, useState, type PropsWithChildren } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { useOpenKeyboard } from './useOpenKeyboard';

interface Props extends PropsWithChildren {
  enabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Fills its parent, and gives up the part that the keyboard covers. */
export function AboveKeyboard({ enabled, style, children }: Props) {
  const frame = useRef<ViewInstance>(null);
  // The avoiding view knows its place only within its parent, so it must be told what lies above: status bar, top bar.
  const [top, setTop] = useState(0);
  useOpenKeyboard();

  return (
    <View ref={frame} onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))} style={styles.fill}>
      <KeyboardAvoidingView
        enabled={enabled}
        behavior="padding"
        keyboardVerticalOffset={top}
        style={[styles.fill, style]}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
