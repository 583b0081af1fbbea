import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';
import { useMainColor } from '@/ui/useMainColor';
import { byLook, hasPendrixDesign } from './looks';

interface Props extends Pick<ButtonProps, 'onPress' | 'isLoading'> {
  text: TextKey;
}

/** A screen's main button, at its foot. */
export const ConnectButton = observer(function ConnectButton({ text, ...buttonProps }: Props) {
  const user = useRootStore().userInfoStore;
  const backgroundColor = byLook(user, { general: useMainColor(), merova: theme.accent });
  return (
    <View style={styles.foot}>
      <PendrixButton testID="watchConnect" text={t(text)} backgroundColor={backgroundColor} {...buttonProps} />
    </View>
  );
});

/** `error` stands above the button. */
export const DisconnectButton = observer(function DisconnectButton({
  text,
  error,
  ...buttonProps
}: Props & { error?: ReactNode }) {
  const user = useRootStore().userInfoStore;
  const look = byLook<ButtonProps>(user, {
    general: hasPendrixDesign(user) ? { variant: 'outlined' } : { backgroundColor: theme.danger },
    corvenaOrg: { backgroundColor: useMainColor() },
  });
  return (
    <View style={styles.foot}>
      {error}
      <PendrixButton testID="watchDisconnect" text={t(text, null, user.segmentId)} {...look} {...buttonProps} />
    </View>
  );
});

const styles = StyleSheet.create({
  foot: { marginTop: 'auto', gap: 12 },
});
