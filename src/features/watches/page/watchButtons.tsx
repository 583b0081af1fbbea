/*
 * Two buttons for the foot of a watch or scale screen, one to connect and one to disconnect. Each
 * fixes its own look and test ID and passes the press handler and loading state on to
 * `PendrixButton`, so the screen keeps the action and its progress.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';
import { useMainColor } from '@/ui/useMainColor';
import { byLook } from './looks';

interface Props extends Pick<ButtonProps, 'onPress' | 'isLoading'> {
  text: TextKey;
}

/** A screen's main button, at its foot. */
export const ConnectButton = observer(function ConnectButton({ text, ...buttonProps }: Props) {
  const user = useRootStore().userInfoStore;
  // `useMainColor` is a hook, so it runs on each render, even when the Merova colour is the one
  // that gets used.
  const backgroundColor = byLook(user, { general: useMainColor(), merova: theme.accent });
  return (
    <View style={styles.foot}>
      <PendrixButton testID="watchConnect" isFinal text={t(text)} backgroundColor={backgroundColor} {...buttonProps} />
    </View>
  );
});

/** Nobody comes to a connected watch for this, so it is the quietest button there. `error` stands above it. */
export const DisconnectButton = observer(function DisconnectButton({
  text,
  error,
  ...buttonProps
}: Props & { error?: ReactNode }) {
  const { segmentId } = useRootStore().userInfoStore;
  return (
    <View style={styles.foot}>
      {error}
      <PendrixButton
        variant="plain"
        textColor={theme.danger}
        testID="watchDisconnect"
        isFinal
        text={t(text, null, segmentId)}
        {...buttonProps}
      />
    </View>
  );
});

/**
 * The automatic margin takes up the free height above the foot and so pushes it to the bottom of a
 * column that is taller than its content.
 */
const styles = StyleSheet.create({
  foot: { marginTop: 'auto', gap: 12 },
});
