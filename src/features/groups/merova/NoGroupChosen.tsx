import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { EmptyState } from '@/ui/states/EmptyState';

/** For a group's screen without a group: none was named, or the user was removed from it. */
export function NoGroupChosen({ isRemoved }: { isRemoved?: boolean }) {
  return (
    <EmptyState
      picture={handshake}
      title={t(isRemoved ? 'Groups:noLongerMember' : 'groupsMerova:noGroupChosen.title')}
      action={{ text: t('groupsMerova:noGroupChosen.button'), onPress: () => navigate(routes.GROUPS_MEROVA) }}
      testID="noGroupChosen"
    />
  );
}
