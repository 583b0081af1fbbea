/*
 * Gives the drawer headers a shared close button, where the header chooses the icon and its colour
 * while the size, label and action stay the same.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { closeDrawer } from '@/navigation/actions';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';

/** The arrow that closes the drawer. */
export function CloseArrow(icon: Omit<ComponentProps<typeof Icon>, 'size' | 'style'>) {
  return (
    <PlatformTouchable
      testID="drawer-close"
      aria-label={t('navigation:closeMenu')}
      onPress={closeDrawer}
      style={styles.button}
    >
      <Icon {...icon} />
    </PlatformTouchable>
  );
}

/**
 * The touch area is 44 by 44 whatever the icon; the negative margin moves it 10 into the header's
 * inset, nearer the edge.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, marginStart: -10, alignItems: 'center', justifyContent: 'center' },
});
