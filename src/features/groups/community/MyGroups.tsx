import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { KESTRANE_SEGMENT_ID } from '@/core/segmentIds';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Avatar } from '@/ui/cards/Avatar';
import { ListRow } from '@/ui/lists/ListRow';
import { groupTypes } from '../contract';
import { getGroupPictures } from '../groupPictures';
import type { CommunityGroup } from './contract';
import { Section } from './Section';

/** A competition's group is ranked on the organisation's screen, the user's own on the groups screen. */
function openGroup({ groupId, groupType }: CommunityGroup) {
  if (groupType === groupTypes.CREATED_BY_SYSTEM_FOR_COMPETITION) navigate(routes.GROUPS_SEGMENT, { groupId });
  else navigate(routes.GROUPS, { groupId });
}

export const MyGroups = observer(function MyGroups({ groupsArray = [] }: { groupsArray?: CommunityGroup[] }) {
  const { segmentId } = useRootStore().userInfoStore;
  const { userGroupImgSrc } = getGroupPictures(segmentId);
  return (
    <Section
      image={userGroupImgSrc}
      title={t('Community:sections.groups.title')}
      onPress={() => navigate(routes.GROUPS)}
      testID="communityGroups"
    >
      {groupsArray.map((group) => (
        <ListRow
          key={group.groupId}
          title={group.name ?? ''}
          leading={<Avatar name={group.name} uri={group.image} fallback={userGroupImgSrc} size={38} />}
          onPress={() => openGroup(group)}
          style={styles.row}
          testID={`group-${group.groupId}`}
        />
      ))}
      <PendrixButton
        variant="outlined"
        text={t('Community:sections.groups.button')}
        iconName={segmentId === KESTRANE_SEGMENT_ID ? undefined : 'add-circle'}
        onPress={() => navigate(routes.GROUPS, { isFromCommunityAddGroup: true })}
        style={styles.newGroup}
        textStyle={styles.newGroupText}
      />
    </Section>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 44, paddingHorizontal: 0, paddingVertical: 0 },
  newGroup: { height: 44 },
  newGroupText: { fontSize: 16 },
});
