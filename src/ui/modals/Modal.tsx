import { useEffect, type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_SHADOW_GREY_2, TEXT_WHITE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { guardAnswers } from '@/navigation/secondTap';
import { entrances } from '../overlay/entrances';
import { Backdrop, Overlay } from '../overlay/Overlay';
import { useIsScreenInView } from '../overlay/screenInView';
import { useLowToasts } from '../toast/useLowToasts';

export interface ModalProps extends PropsWithChildren {
  /** The caller keeps this flag, and clears it in its handlers: no modal hides itself. */
  isVisible: boolean;
  /** Called by a tap outside and by the back key. Without it the modal must be answered. */
  onBackdropPress?: () => unknown;
  /** It is a wheel or a list, and works where the finger has opened it. Others first wait for whoever taps twice. */
  isUsableAtOnce?: boolean;
  /** The card's style. */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

const MARGIN = 18;

/** A card over the dimmed app. One that is taller than the screen scrolls. */
export function Modal({
  isVisible,
  onBackdropPress,
  isUsableAtOnce,
  style,
  accessibilityLabel,
  testID,
  children,
}: ModalProps) {
  const insets = useSafeAreaInsets();
  const isInView = useIsScreenInView();
  const onLayout = useLowToasts(isVisible && isInView);
  const isGuarded = isVisible && isInView && !isUsableAtOnce;
  useEffect(() => (isGuarded ? guardAnswers() : undefined), [isGuarded]);
  if (!isVisible) return null;

  return (
    <Overlay onDismiss={onBackdropPress}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          styles.area,
          { paddingTop: insets.top + MARGIN, paddingBottom: insets.bottom + MARGIN },
        ]}
      >
        <Backdrop onPress={onBackdropPress} />
        <Animated.View
          role="dialog"
          aria-modal
          aria-label={accessibilityLabel}
          testID={testID}
          onLayout={onLayout}
          style={[styles.card, style, styles.editionCard, entrances.grow]}
        >
          {children}
        </Animated.View>
      </ScrollView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: MARGIN },
  card: {
    width: '100%',
    maxWidth: 440,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingVertical: 20,
    borderRadius: theme.radius.card,
    backgroundColor: TEXT_WHITE,
  },
  editionCard: byEdition<ViewStyle>({
    default: {},
    MEROVA: { borderRadius: 30, boxShadow: `0 3px 3px ${MEROVA_SHADOW_GREY_2}` },
  }),
});
