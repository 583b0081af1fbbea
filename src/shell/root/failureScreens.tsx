import bandage from 'fluentui-emoji/icons/flat/adhesive-bandage.svg';
import key from 'fluentui-emoji/icons/flat/key.svg';
import antenna from 'fluentui-emoji/icons/flat/satellite-antenna.svg';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { onReconnected } from '@/core/server/connection';
import { type FailureReason, whyFailed } from '@/core/server/whyFailed';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { logout } from '@/core/user/logout';
import { useLatest } from '@/navigation/focus';
import { restartApp } from '@/platform/restart';
import { Logo } from '@/ui/images/Logo';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { EmptyState } from '@/ui/states/EmptyState';

interface Props {
  picture: number;
  title: TextKey;
  description: TextKey;
  button: TextKey;
  onPress: () => void;
  isFinal?: boolean;
}

function FailureScreen({ picture, title, description, button, ...action }: Props) {
  return (
    <ScreenRoot>
      <Logo style={styles.logo} />
      <EmptyState
        role="alert"
        picture={picture}
        title={t(title)}
        description={t(description)}
        action={{ text: t(button), ...action }}
        style={styles.message}
      />
    </ScreenRoot>
  );
}

const OUR_FAULT = {
  picture: bandage,
  title: 'startup:crashed.title',
  description: 'displays:failed.ourFault',
} as const;
const NO_CONNECTION = {
  picture: antenna,
  title: 'startup:failed.title',
  description: 'startup:failed.text',
} as const;

const CAUSES: Record<FailureReason, Pick<Props, 'picture' | 'title' | 'description'>> = {
  offline: NO_CONNECTION,
  noAnswer: NO_CONNECTION,
  maybeDone: NO_CONNECTION,
  loggedOut: { picture: key, title: 'startup:expired.title', description: 'displays:failed.loggedOut' },
  refused: OUR_FAULT,
  ourFault: OUR_FAULT,
};

/** The app could not get as far as its first screen. It tries again by itself once the connection is back. */
export function ScreenStartFailed({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  const latest = useLatest(onRetry);
  const leave = useOneAtATime('logout', logout);
  useEffect(() => onReconnected(() => latest.current()), [latest]);
  const reason = whyFailed(error);
  const cause = CAUSES[reason];
  // Only a member has steps and coins that are safe.
  const hasNothingYet = cause === NO_CONNECTION && !getRootStore().userInfoStore.token;
  // There is no drawer yet to log out from.
  const isExpired = reason === 'loggedOut';
  return (
    <FailureScreen
      {...cause}
      {...(hasNothingYet && { description: 'displays:failed.description' })}
      button={isExpired ? 'Drawer:logOut.title' : 'startup:failed.button'}
      onPress={isExpired ? () => leave.run() : onRetry}
      isFinal={isExpired}
    />
  );
}

/** A screen failed while it was drawn. */
export function ScreenCrashed() {
  return (
    <FailureScreen
      picture={bandage}
      title="startup:crashed.title"
      description="startup:crashed.text"
      button="startup:crashed.button"
      onPress={restartApp}
    />
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginTop: 55 },
  message: { paddingBottom: 90 },
});
