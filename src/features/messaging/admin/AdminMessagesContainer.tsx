/*
 * Lets an administrator write and send a message. The draft lives in the shared adminMessages
 * state, not in the component: each keystroke is dispatched there, and the field shows what comes
 * back.
 */
import { StyleSheet } from 'react-native';
import { sendAdminMsg, setAdminMsg } from '@/core/actions/slices/adminMessages';
import { useActionState } from '@/core/actions/useActionState';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FormScroll } from '@/ui/fields/FormScroll';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { AdminPage } from './AdminPage';

export function AdminMessagesContainer() {
  const { dispatch } = useRootStore().reduxStore;
  const { isSending, adminMsg } = useActionState('adminMessages');
  // Sending passes no text along, so the action depends on the draft that setAdminMsg has stored.
  // A draft of spaces alone leaves the button disabled, although trimming is used only for this
  // test and the stored text keeps its spaces.
  return (
    <AdminPage title={t('admin:adminMessagesContainer.header')}>
      <LoadingSpinner isFetching={isSending}>
        <FormScroll contentContainerStyle={styles.form}>
          <PendrixTextInput
            multiline
            label={t('admin:adminMessages.label')}
            value={adminMsg ?? ''}
            onChangeText={(text) => dispatch(setAdminMsg(text))}
            testID="adminMsg"
          />
          <PendrixButton
            text={t('admin:adminMessages.text')}
            disabled={!adminMsg?.trim()}
            onPress={() => dispatch(sendAdminMsg())}
            testID="sendAdminMsg"
            isFinal
          />
        </FormScroll>
      </LoadingSpinner>
    </AdminPage>
  );
}

const styles = StyleSheet.create({ form: { gap: 16, padding: 20 } });
