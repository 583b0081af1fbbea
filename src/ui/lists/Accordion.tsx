import { useState, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { Icon } from '../Icon';
import { TextBase } from '../text/texts';

interface Props extends PropsWithChildren {
  title: string;
  /** Before the title: a picture. */
  leading?: ReactNode;
  /** Before the arrow: a status. */
  trailing?: ReactNode;
  /** For a parent that decides which section is open. Without it the section starts closed and keeps its own state. */
  isOpen?: boolean;
  onToggle?: (isOpen: boolean) => void;
  /** Of the title and the arrow. */
  color?: string;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Goes to the header. */
  testID?: string;
}

/** A header that opens to show its children, which are mounted only while it is open. */
export function Accordion({
  title,
  leading,
  trailing,
  isOpen: isHeldOpen,
  onToggle,
  color = theme.text,
  titleStyle,
  contentStyle,
  style,
  testID,
  children,
}: Props) {
  const [wasOpened, setWasOpened] = useState(false);
  const isOpen = isHeldOpen ?? wasOpened;
  const toggle = () => {
    setWasOpened(!isOpen);
    onToggle?.(!isOpen);
  };

  return (
    <View style={style}>
      <PlatformTouchable aria-expanded={isOpen} onPress={toggle} testID={testID} style={styles.header}>
        {leading}
        <TextBase style={[styles.title, { color }, titleStyle]}>{title}</TextBase>
        {trailing != null && <View>{trailing}</View>}
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color={color} size={20} />
      </PlatformTouchable>
      {isOpen && <View style={[styles.content, contentStyle]}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  title: { flex: 1, fontSize: 17, fontFamily: theme.fonts.semi },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
});
