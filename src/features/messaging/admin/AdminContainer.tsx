/*
 * Puts two rows inside AdminPage, which shows them to administrators only. The first has no press
 * handler and serves as plain text, while the second opens the screen for writing messages.
 */
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { navigateToAdminMessages } from '@/navigation/shortcuts';
import { Icon } from '@/ui/Icon';
import { ListRow } from '@/ui/lists/ListRow';
import { AdminPage } from './AdminPage';

export function AdminContainer() {
  return (
    <AdminPage title={t('admin:adminContainer.header')}>
      <ListRow
        title={t('admin:admin.text1')}
        leading={<Icon name="checkmark-circle" size={24} color={theme.accentText} />}
      />
      <ListRow
        title={t('admin:admin.text2')}
        leading={<Icon name="mail" size={24} color={theme.accentText} />}
        onPress={navigateToAdminMessages}
        testID="adminMessages"
      />
    </AdminPage>
  );
}
