/*
 * Offers a button that asks the server for a web password and opens a modal with the answer. A
 * press runs the request, the request hands the password to this component's state, and that state
 * mounts the modal.
 */
import television from 'fluentui-emoji/icons/flat/television.svg';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { TEXT_WHITE } from '@/editions/colors';
import { whileHere } from '@/navigation/rememberScreen';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { ModalWebVideoPassword } from '../modals/ModalWebVideoPassword';

/**
 * A factory, so that each mounted button has a runner of its own. The id and the setter come in as
 * arguments of run, and the runner itself keeps nothing of the component.
 */
const newPasswordRequest = () =>
  new OneAtATime('createWebVideoPassword', (articleId: number, show: (password: string) => void) =>
    whileHere(httpCall('createWebVideoPassword', { articleId }).then((answer) => show(extraOf(answer).password))),
  );

/** Asks for a password to watch the video on the web, and shows it. */
export const ButtonOpenWebVideoPassword = observer(function ButtonOpenWebVideoPassword({
  articleId,
  isOnDark,
}: {
  articleId: number;
  isOnDark: boolean;
}) {
  // The factory is passed and not called, so React runs it once, on mount. A new runner on each
  // render would lose isRunning.
  const [request] = useState(newPasswordRequest);
  // Undefined while the modal is closed. Closing drops the password, so the next press asks the
  // server again.
  const [password, setPassword] = useState<string>();
  return (
    <>
      <PendrixButton
        testID="webVideoPasswordBtn"
        variant="outlined"
        text={t('WebVideoPassword:ButtonOpenWebVideoPassword')}
        smallImage={<CommonImage source={television} width={20} height={20} />}
        isLoading={request.isRunning}
        onPress={() => request.run(articleId, setPassword)}
        textColor={isOnDark ? TEXT_WHITE : undefined}
        style={[styles.button, isOnDark && styles.onDark]}
        textStyle={styles.label}
      />
      {!!password && <ModalWebVideoPassword password={password} onClose={() => setPassword(undefined)} />}
    </>
  );
});

const styles = StyleSheet.create({
  button: { height: 38, alignSelf: 'center', marginTop: 10, marginBottom: 6, paddingHorizontal: 18, borderRadius: 19 },
  onDark: { borderColor: TEXT_WHITE },
  label: { fontSize: 15 },
});
