import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { EmptyState } from '@/ui/states/EmptyState';

/** For a group's screen that was opened without a group, as the older join links do. */
export function NoGroupChosen() {
  return (
    <EmptyState
      picture={handshake}
      title={t('groupsMerova:noGroupChosen.title')}
      action={{ text: t('groupsMerova:noGroupChosen.button'), onPress: () => navigate(routes.GROUPS_MEROVA) }}
      testID="noGroupChosen"
    />
  );
}
