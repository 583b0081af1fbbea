import { useEffect, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEXT_BLACK } from '@/editions/colors';
import { guardAnswers } from '@/navigation/secondTap';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Overlay } from '@/ui/overlay/Overlay';

interface Props extends PropsWithChildren {
  label: string;
  onClose: () => void;
}

/** The dark layer of the camera and the player, with a cross in its corner. */
export function FullScreen({ label, onClose, children }: Props) {
  const insets = useSafeAreaInsets();
  // The cross lies over the back button of the screen underneath, where a verdict may be typed.
  useEffect(() => () => void guardAnswers(), []);
  return (
    <Overlay onDismiss={onClose} dimColor={TEXT_BLACK}>
      <View
        role="dialog"
        aria-modal
        aria-label={label}
        style={[styles.layer, { marginTop: insets.top, marginBottom: insets.bottom }]}
      >
        {children}
        <CloseIconButton isBackTransparent onPressClose={onClose} testID="closeFullScreen" />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1, justifyContent: 'center' } });
