/*
 * Lists the user's groups, with a search button and a button for a new group above them. The list,
 * the caption of the new-group button and the empty state all follow the one `load` of the
 * provider's store. Search and creation are given that same store through the route, while a press
 * on a group passes only its id to the ranking screen.
 */
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { useOnFocus, useFreshLoad } from '@/navigation/focus';
import { routes } from '@/navigation/routes';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { SearchButton } from '@/ui/search/SearchField';
import { EmptyState } from '@/ui/states/EmptyState';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import type { CountedGroup } from '../contract';
import { SquareButton } from './SquareButton';
import { GroupsMerovaStoreProvider, useGroupsMerovaStore } from './StoreGroupsMerova';

/**
 * The provider wraps the whole screen, since `Content` and the screens it opens share its store.
 * The coins are left out of the top bar in CORVENA_ORG.
 */
export function ScreenGroupsMerova() {
  return (
    <GroupsMerovaStoreProvider>
      <ScreenRoot>
        <ScreenTopBar isWithCoins={!getIsCorvenaOrg()} title={t('groupsMerova:topBar.title')} />
        <Content />
      </ScreenRoot>
    </GroupsMerovaStoreProvider>
  );
}

/**
 * Must be rendered inside the provider, as it takes the store from there, and observes `load` to
 * redraw when the groups arrive.
 */
const Content = observer(function Content() {
  const storeGroupsMerova = useGroupsMerovaStore();
  const { load } = storeGroupsMerova;
  // The tab stays mounted while the user leaves a group, or joins one by a link.
  useOnFocus(storeGroupsMerova.getScreenData);
  useFreshLoad(load);

  // Only a loaded, empty list has a length of 0. Before the first answer `data` is undefined, so
  // the caption speaks of a new group and not of a first one, which might prove untrue a moment
  // later.
  return (
    <>
      <View style={styles.actions}>
        <SearchButton
          text={t('groupsMerova:UserGroups.searchGroupButton.text')}
          onPress={() => navigate(routes.SEARCH_GROUPS, { storeGroupsMerova })}
          style={styles.search}
        />
        <SquareButton
          icon="add"
          caption={t(
            load.data?.length === 0
              ? 'groupsMerova:UserGroups.createGroupButton.createFirstGroup'
              : 'groupsMerova:UserGroups.createGroupButton.newGroup',
          )}
          onPress={() => navigate(routes.GROUP_NEW_MEROVA, { storeGroupsMerova })}
          testID="newGroup"
        />
      </View>
      <List
        load={load}
        data={load.data}
        keyExtractor={({ group_id }) => String(group_id)}
        renderItem={({ item }) => <GroupsListItem group={item} />}
        ListEmptyComponent={NoGroups}
        contentContainerStyle={styles.list}
      />
    </>
  );
});

/**
 * The arrow points up to the new-group button, which stands at the end of the row above the list;
 * its place comes from `arrow` in the styles.
 */
function NoGroups() {
  return (
    <>
      <Icon name="arrow-up" size={34} color={theme.accentText} style={styles.arrow} />
      <EmptyState
        picture={handshake}
        title={t('groupsMerova:noGroups.title')}
        description={t('groupsMerova:noGroups.body')}
        testID="noGroups"
      />
    </>
  );
}

/**
 * The count is compared with `undefined` because 0 is a count too: "Walkers" with 0 reads "Walkers
 * (0)", and without a count just "Walkers".
 */
function GroupsListItem({ group: { group_id, name = '', count } }: { group: CountedGroup }) {
  return (
    <ListRow
      writtenAs="name"
      title={count === undefined ? name : `${name} (${count})`}
      leading={<CommonImage source={images.groupIconCommunity} width={44} height={44} />}
      onPress={() => navigate(routes.GROUP_LEADER_BOARD_MEROVA, { groupId: group_id })}
      style={styles.row}
      testID={`group-${group_id}`}
    />
  );
}

/**
 * `flex-start` keeps the search button, 44 high, at the top of the row when the captioned button
 * beside it is taller. The arrow's `alignSelf` and `marginEnd` depend on this row's layout, so a
 * change to the button's width or to `paddingEnd` calls for a look at both.
 */
const styles = StyleSheet.create({
  actions: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    paddingStart: 16,
    paddingEnd: 8,
    paddingVertical: 12,
  },
  search: { flex: 1, height: 44 },
  list: { gap: 10, paddingHorizontal: 16, paddingBottom: 24 },
  arrow: { alignSelf: 'flex-end', marginEnd: 17 },
  row: { minHeight: 72, borderRadius: theme.radius.card, backgroundColor: theme.background },
});
