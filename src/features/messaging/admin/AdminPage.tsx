import locked from 'fluentui-emoji/icons/flat/locked.svg';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { Base } from '@/ui/layout/Base';
import { EmptyState } from '@/ui/states/EmptyState';
import { ScreenHeader } from '@/ui/topBar/ScreenHeader';

/** The frame of an administrator's screen. Anyone else sees only that it is closed to them. */
export const AdminPage = observer(function AdminPage({ title, children }: { title: string; children: ReactNode }) {
  const { isAdmin } = useRootStore().userInfoStore;
  return (
    <Base>
      <ScreenHeader title={title} isShowBackButton />
      {isAdmin ? children : <EmptyState picture={locked} title={t('admin:adminsOnly')} testID="adminsOnly" />}
    </Base>
  );
});
