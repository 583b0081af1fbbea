import { useEffect, type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { theme } from '@/editions/theme';
import { guardTouchedPlace } from '@/navigation/secondTap';
import { CloseIconButton } from '../modals/closeButtons';
import { entrances } from '../overlay/entrances';
import { Backdrop, Overlay } from '../overlay/Overlay';
import { createText } from '../text/createText';
import { useSwipeDown } from './useSwipeDown';

interface Props extends PropsWithChildren {
  isVisible: boolean;
  /** Called by the close button, a tap outside, a swipe down its header and the back key. */
  onClose: () => unknown;
  /** It has no header and ignores a tap outside: only the back key calls `onClose`. */
  mustBeAnswered?: boolean;
  title?: string;
  /** The content scrolls by itself: a list or a wheel. */
  hasOwnScroll?: boolean;
  /** The content's style. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const SheetTitle = createText({
  fontFamily: theme.fonts.bold,
  fontSize: 20,
  isUnscaled: true,
  color: theme.text,
  flex: 1,
});

/** A panel that rises from the bottom of the screen, with a title and a close button. */
export function BottomSheet({ isVisible, ...props }: Props) {
  return isVisible ? <OpenSheet {...props} /> : null;
}

function OpenSheet({
  onClose,
  mustBeAnswered,
  title,
  hasOwnScroll,
  style,
  testID,
  children,
}: Omit<Props, 'isVisible'>) {
  const insets = useSafeAreaInsets();
  const { gesture, dragStyle } = useSwipeDown(onClose);
  // An impatient tap on the button that opened it must not choose the row that has come up there, and close it.
  useEffect(guardTouchedPlace, []);

  return (
    <Overlay onDismiss={onClose}>
      <View style={[styles.area, { paddingTop: insets.top + 40 }]}>
        <Backdrop onPress={mustBeAnswered ? undefined : onClose} />
        <Animated.View
          role="dialog"
          aria-modal
          aria-label={title}
          testID={testID}
          style={[styles.sheet, { paddingBottom: insets.bottom }, entrances.rise, dragStyle]}
        >
          {!mustBeAnswered && (
            <GestureDetector gesture={gesture}>
              <View collapsable={false} style={styles.header}>
                <View style={styles.middle}>
                  <View style={styles.handle} />
                </View>
                {title ? <SheetTitle role="heading">{title}</SheetTitle> : null}
                <CloseIconButton onPressClose={onClose} buttonStyle={styles.close} />
              </View>
            </GestureDetector>
          )}
          {hasOwnScroll ? (
            <View style={[styles.content, styles.shrinking, style]}>{children}</View>
          ) : (
            <ScrollView
              bounces={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={[styles.content, style]}
            >
              {children}
            </ScrollView>
          )}
        </Animated.View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
  sheet: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 560,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    backgroundColor: theme.surface,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingStart: 20,
    paddingEnd: 12,
    paddingTop: 14,
    paddingBottom: 8,
  },
  middle: { position: 'absolute', top: 8, start: 0, end: 0, alignItems: 'center' },
  handle: { width: 40, height: 4, borderRadius: 2, backgroundColor: theme.border },
  close: { position: 'relative', top: 0, start: 0 },
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  shrinking: { flexShrink: 1 },
});
