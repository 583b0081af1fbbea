import peopleHugging from 'fluentui-emoji/icons/flat/people-hugging.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import type { SegmentId } from '@/core/segmentIds';
import { DARK_GREEN } from '@/editions/colors';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Avatar } from '@/ui/cards/Avatar';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { ListRow } from '@/ui/lists/ListRow';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Siblings } from '@/ui/states/Boundary';
import { Body } from '@/ui/text/typography';
import { groupTypes } from '../contract';
import { getGroupPictures } from '../groupPictures';
import type { CommunityGroup } from './contract';
import { Section } from './Section';

/** A competition's group is ranked on the organisation's screen, the user's own on the groups screen. */
function openGroup({ groupId, groupType }: CommunityGroup) {
  // `groupType` is optional, so a group that comes without one takes the second branch, together
  // with those that users created.
  if (groupType === groupTypes.CREATED_BY_SYSTEM_FOR_COMPETITION) navigate(routes.GROUPS_SEGMENT, { groupId });
  else navigate(routes.GROUPS, { groupId });
}

/** The user's groups. Until they are known, it neither lists them nor says that there are none. */
export const MyGroups = observer(function MyGroups({ groupsArray }: { groupsArray?: CommunityGroup[] }) {
  // Read here because this component is the observer. NewGroup is a plain function and gets the
  // segment as a prop, so it changes when this one renders again.
  const { segmentId } = useRootStore().userInfoStore;
  // One picture does three jobs: it stands in for the section's icon, for the icon of a group
  // without an image, and as the fallback of a group's avatar.
  const { userGroupImgSrc } = getGroupPictures(segmentId);
  // `hasButtons` limits the section's own press to its title strip, because the rows and the
  // button inside have presses of their own. The comparison with 0 further down is strict for a
  // reason: with an undefined list it is false, so the picture for "no groups" does not show
  // before the answer arrives.
  return (
    <Section
      image={<ServedPicture name="communityGroups" standIn={userGroupImgSrc} width={30} />}
      title={t('Community:sections.groups.title')}
      onPress={() => navigate(routes.GROUPS)}
      hasButtons
      testID="communityGroups"
    >
      <Siblings subject={groupsArray}>
        {groupsArray?.map((group) => (
          <ListRow
            key={group.groupId}
            writtenAs="name"
            title={group.name ?? ''}
            leading={
              group.image ? (
                <Avatar name={group.name} uri={group.image} fallback={userGroupImgSrc} size={38} />
              ) : (
                <ServedPicture name="groupIcon" standIn={userGroupImgSrc} width={38} />
              )
            }
            onPress={() => openGroup(group)}
            style={styles.row}
            testID={`group-${group.groupId}`}
          />
        ))}
      </Siblings>
      {groupsArray?.length === 0 && (
        <ServedPicture name="noGroups" standIn={[peopleHugging, runningShoe]} style={styles.nobody} />
      )}
      <NewGroup segmentId={segmentId} />
    </Section>
  );
});

/** The way to a new group. Each client has a picture of its own for it, and Kestrane none. */
function NewGroup({ segmentId }: { segmentId: SegmentId }) {
  // React draws nothing for null, so that segment gets the underlined text alone. A segment that
  // is not named here gets the green icon.
  const picture = bySegment(segmentId, {
    default: <Icon name="add-circle" size={38} color={DARK_GREEN} />,
    HALVREN: <CommonImage source={halvrenImages.halvrenNewGroupGroupsCircleImg} width={38} height={38} />,
    KESTRANE: null,
  });
  // This leads to the same route as the section's title. The flag in the parameters is what tells
  // the two presses apart.
  return (
    <PlatformTouchable
      onPress={() => navigate(routes.GROUPS, { isFromCommunityAddGroup: true })}
      testID="communityNewGroup"
      style={styles.newGroup}
    >
      {picture}
      <Body color={theme.textMuted} style={styles.newGroupText}>
        {t('Community:sections.groups.button')}
      </Body>
    </PlatformTouchable>
  );
}

/**
 * The group rows and the new group button share a minimum height of 44, which is more than their
 * 38 high pictures, so the button without a picture does not end up shorter than the rest.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, paddingHorizontal: 0, paddingVertical: 0 },
  nobody: { alignSelf: 'center' },
  newGroup: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  newGroupText: { textDecorationLine: 'underline' },
});
