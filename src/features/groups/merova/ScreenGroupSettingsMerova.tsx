/*
 * Shows a group's name, join code and members, and lets the user leave it. The route may bring the
 * name and the code along, so the top card can be drawn before the load has answered; the members
 * come from the load alone. A load that fails because the user was removed replaces everything
 * with the empty state.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RemovedFromGroupError } from '@/core/groups/askAboutGroup';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { Avatar } from '@/ui/cards/Avatar';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { Accordion } from '@/ui/lists/Accordion';
import { RowsSkeleton } from '@/ui/states/ListSkeletons';
import { LoadState } from '@/ui/states/LoadState';
import { Body, Heading } from '@/ui/text/typography';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { JoinGroupCode } from '../JoinGroupCode';
import { LeaveGroupButton } from '../leave/LeaveGroupButton';
import { NoGroupChosen } from './NoGroupChosen';
import { GroupSettingsMerovaStoreProvider, useGroupSettingsMerovaStore } from './StoreGroupSettingsMerova';

/**
 * Without a group id there is nothing to load, so no store is set up. The `key` gives each group a
 * freshly mounted provider.
 */
export function ScreenGroupSettingsMerova({ params }: ScreenProps<'GROUP_SETTINGS_MEROVA'>) {
  return (
    <ScreenRoot>
      <ScreenTopBar isWithCoins title={t('groupsMerova:topBar.title')} />
      {params.groupId === undefined ? (
        <NoGroupChosen />
      ) : (
        <GroupSettingsMerovaStoreProvider key={params.groupId} groupId={params.groupId}>
          <Content params={params} />
        </GroupSettingsMerovaStoreProvider>
      )}
    </ScreenRoot>
  );
}

const Content = observer(function Content({ params }: ScreenProps<'GROUP_SETTINGS_MEROVA'>) {
  const { load, leaving, groupId } = useGroupSettingsMerovaStore();
  useFreshLoad(load);
  // Other errors are left to `LoadState` below, which keeps the card and the leave button on the
  // screen.
  if (load.error instanceof RemovedFromGroupError) return <NoGroupChosen isRemoved />;
  // The loaded name wins over the route's: opened as "Walkers" and loaded as "Night Walkers", the
  // heading changes once the data is there. `??` passes over null and undefined only, so an empty
  // loaded name would stand.
  const groupName = load.data?.name ?? params.groupName ?? '';
  // May be undefined or empty, and both hide the code. The `!!` below matters for the empty one: a
  // bare string inside a `View` is an error in React Native.
  const joinGroupCode = load.data?.password ?? params.groupPassword;

  // An answer without `groupMembers` counts as an empty list, and the title then says 0. The leave
  // button stands outside `LoadState`, so it does not depend on the members.
  return (
    <ScrollView>
      <View style={[styles.card, styles.group]}>
        <Heading writtenAs="name" role="heading">
          {groupName}
        </Heading>
        {!!joinGroupCode && <JoinGroupCode code={joinGroupCode} />}
      </View>
      <LoadState load={load} placeholder={<RowsSkeleton count={1} />}>
        {({ groupMembers = [] }) => (
          <Accordion
            title={t('groupSettingsMerova:groupMemberList', { numberOfMembers: groupMembers.length })}
            style={styles.card}
            contentStyle={styles.members}
            testID="groupMemberList"
          >
            {groupMembers.map(({ name, image }, index) => (
              <View key={index} style={styles.member}>
                <Avatar name={name} uri={image} size={34} />
                <Body writtenAs="name" numberOfLines={1} style={styles.name}>
                  {name}
                </Body>
              </View>
            ))}
          </Accordion>
        )}
      </LoadState>
      <LeaveGroupButton leaving={leaving} groupId={groupId} groupName={groupName} />
    </ScrollView>
  );
});

/**
 * `flex: 1` on the name gives it the width left by the avatar, so that a long one is cut to its
 * single line.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginTop: 10, borderRadius: theme.radius.card, backgroundColor: theme.background },
  group: { gap: 12, padding: 16 },
  members: { gap: 10 },
  member: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
