/*
 * Shows one group: the details card, the members and, where the group allows it, buttons to invite
 * someone and to leave. The outer component supplies the store and the frame, and Content reads
 * that store, which is why it is a component of its own below the provider. LoadState stands
 * around the list and follows the store's load. The card, the heading and the invite button form
 * the list's header, so they scroll together with the members.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Avatar } from '@/ui/cards/Avatar';
import { useUserDefaultPic } from '@/ui/cards/useUserDefaultPic';
import { CommonImage } from '@/ui/images/CommonImage';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { LoadState } from '@/ui/states/LoadState';
import { Strong } from '@/ui/text/typography';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import type { GroupMember } from '../contract';
import { getGroupPictures } from '../groupPictures';
import { LeaveGroupButton } from '../leave/LeaveGroupButton';
import { GroupDetailsCard } from './GroupDetailsCard';
import { GroupDetailsStoreProvider, useGroupDetailsStore } from './StoreGroupDetails';

/**
 * The key ties the store to the group: with another groupId React mounts a new provider, so no
 * draft or member of the previous group is carried over.
 */
export function ScreenGroupDetails({ params }: ScreenProps<'GROUP_DETAILS'>) {
  return (
    <GroupDetailsStoreProvider key={params.groupId} params={params}>
      <ScreenRoot>
        <ScreenTopBar isWithCoins={!getIsCorvenaOrg()} title={t('Groups:actionsStrip.groupDetails')} />
        <AboveKeyboard>
          <Content />
        </AboveKeyboard>
      </ScreenRoot>
    </GroupDetailsStoreProvider>
  );
}

const Content = observer(function Content() {
  const store = useGroupDetailsStore();
  useFreshLoad(store.load);
  // Rows are keyed by position, so two members with the same name still have different keys. The
  // count in the heading comes from the same array as the rows.
  return (
    <LoadState load={store.load}>
      <List
        data={store.groupMembers}
        keyExtractor={(_member, index) => String(index)}
        renderItem={({ item }) => <GroupMemberRow member={item} />}
        ListHeaderComponent={
          <>
            <GroupDetailsCard />
            <View style={styles.members}>
              <Strong role="heading">{t('groupDetails:members', { count: store.groupMembers.length })}</Strong>
              {store.isAllowedToJoin && (
                <PendrixButton
                  text={t('Groups:actionsStrip.joinUser', null, store.rootStore.userInfoStore.segmentId)}
                  iconName="person-add"
                  iconSize={16}
                  onPress={store.onPressInviteFriend}
                  style={styles.invite}
                  textStyle={styles.inviteText}
                />
              )}
            </View>
          </>
        }
        ListFooterComponent={
          store.isAllowedToLeave ? (
            <LeaveGroupButton leaving={store.leaving} groupId={store.params.groupId} groupName={store.groupName} />
          ) : null
        }
      />
    </LoadState>
  );
});

/**
 * A component of its own, so that the hook for the fallback picture runs just for rows that draw
 * an avatar. Called inside the condition in GroupMemberRow, it would break React's rule that hooks
 * run unconditionally.
 */
const MemberAvatar = observer(function MemberAvatar({ name, image, gender }: GroupMember) {
  return <Avatar name={name} uri={image} fallback={useUserDefaultPic(gender)} size={38} />;
});

const GroupMemberRow = observer(function GroupMemberRow({ member }: { member: GroupMember }) {
  const { segmentId } = useRootStore().userInfoStore;
  // One edition shows each member's own avatar; the others repeat one picture, chosen by the
  // segment, on every row.
  const picture = getIsCorvenaOrg() ? (
    <MemberAvatar {...member} />
  ) : (
    <CommonImage source={getGroupPictures(segmentId).groupDetailsMemberImg} width={28} height={28} />
  );
  // A member without a name still gets a row, with an empty title, so the rows match the number in
  // the heading.
  return <ListRow writtenAs="name" title={member.name ?? ''} leading={picture} style={styles.member} />;
});

/**
 * Counting the leading picture alone, an avatar of 38 with 5 above and below needs 48 and outgrows
 * the minimum of 46, while the picture of 28 needs 38 and leaves the minimum in force.
 */
const styles = StyleSheet.create({
  members: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  invite: { height: 40, paddingHorizontal: 14 },
  inviteText: { fontSize: 15 },
  member: { minHeight: 46, paddingVertical: 5 },
});
