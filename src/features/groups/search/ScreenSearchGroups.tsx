/*
 * Lets the user search for a group and pick one to join. The search bar writes the text into the
 * store, the list shows the store's results, and a press on a row selects that group, which opens
 * the password modal. Bar, list and modal never speak to each other directly: they share the store
 * of the provider around them. The bar has three forms, chosen by organisation and then by
 * segment, and all of them set the same text.
 */
import magnifier from 'fluentui-emoji/icons/flat/magnifying-glass-tilted-left.svg';
import thinkingFace from 'fluentui-emoji/icons/flat/thinking-face.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { Popups } from '@/ui/overlay/Popups';
import { CorvenaSearch } from '@/ui/search/CorvenaSearch';
import { SearchField } from '@/ui/search/SearchField';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { EmptyState } from '@/ui/states/EmptyState';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import { TopHeader } from '@/ui/topBar/TopHeader';
import type { GroupSearchResult } from '../contract';
import { getGroupPictures } from '../groupPictures';
import { ModalJoinGroup } from './ModalJoinGroup';
import { SearchGroupsStoreProvider, useSearchGroupsStore } from './StoreSearchGroups';

/**
 * The route's parameters go to the store unchanged as its `owners`. The modal stands outside the
 * part that moves with the keyboard.
 */
export function ScreenSearchGroups({ params }: ScreenProps<'SEARCH_GROUPS'>) {
  return (
    <SearchGroupsStoreProvider owners={params}>
      <ScreenRoot>
        <SearchBar />
        <AboveKeyboard>
          <GroupsList />
        </AboveKeyboard>
        <Popups>
          <ModalJoinGroup />
        </Popups>
      </ScreenRoot>
    </SearchGroupsStoreProvider>
  );
}

const SearchBar = observer(function SearchBar() {
  const store = useSearchGroupsStore();
  const { segmentId } = useRootStore().userInfoStore;
  const clear = () => store.setTextSearch('');
  // Corvena's search and the common header take their handlers under the same two names, so one
  // object serves both. Merova's field names them differently and gets them one by one.
  const search = { onTextSearchChanged: store.setTextSearch, onClearPressed: clear };

  // This check has to come before the one on the segment, so that Corvena's users get their own
  // bar whatever their segment is.
  if (getIsCorvenaOrg()) {
    return (
      <>
        <ScreenTopBar title={t('topBar:title.corvenaOrg.titleSearchButton')} />
        <CorvenaSearch {...search} />
      </>
    );
  }
  if (segmentId !== MEROVA_SEGMENT_ID) {
    return <TopHeader isBack isSearch titleText={t('Groups:searchGroup.text')} {...search} />;
  }
  // Only this form is given the current text as its value; the other two get just the handlers.
  return (
    <>
      <ScreenTopBar isWithCoins title={t('groupsMerova:topBar.title')} />
      <SearchField
        autoFocus
        value={store.textSearch}
        onChangeText={store.setTextSearch}
        onClear={clear}
        placeholder={t('Groups:searchGroup.text')}
        style={styles.merovaField}
      />
    </>
  );
});

const GroupsList = observer(function GroupsList() {
  const store = useSearchGroupsStore();
  // Without a text the introduction takes the list's place, so “no results” can't appear before
  // anything was searched for. Clearing the field sets the text to an empty string and leads back
  // here.
  if (!store.textSearch) {
    return (
      <EmptyState
        picture={magnifier}
        title={t('Groups:searchGroup.intro.title')}
        description={t('Groups:searchGroup.intro.description')}
      />
    );
  }
  // The list is handed the search's load state along with the results.
  return (
    <List
      load={store.search}
      data={store.groupsList}
      keyExtractor={({ groupId }) => String(groupId)}
      renderItem={({ item }) => <GroupRow group={item} />}
      contentContainerStyle={styles.list}
      ListEmptyComponent={
        <EmptyState
          picture={thinkingFace}
          title={t('Groups:searchGroup.noResults.title')}
          description={t('Groups:searchGroup.noResults.description')}
        />
      }
    />
  );
});

/**
 * A press only selects the group; the modal sees the selection in the store and opens. The name
 * falls back to an empty string, so a group without one still has a row.
 */
const GroupRow = observer(function GroupRow({ group }: { group: GroupSearchResult }) {
  const store = useSearchGroupsStore();
  const { segmentId } = useRootStore().userInfoStore;
  const { name = '', membersCount: count } = group;
  // The Merova wording carries the group's name.
  const members = t('Groups:searchGroup.groupMembersText', { count, name }, segmentId);
  // Merova's row is a single line, since its members text already names the group and a separate
  // title would say it twice. The others get the name with the members text beneath it.
  return (
    <ListRow
      {...(segmentId === MEROVA_SEGMENT_ID ? { title: members } : { title: name, subtitle: members })}
      leading={<ServedPicture name="groupIcon" standIn={getGroupPictures(segmentId).userGroupImgSrc} width={46} />}
      onPress={() => store.setSelectedGroup(group)}
      style={styles.row}
      testID={`searchResult-${group.groupId}`}
    />
  );
});

/**
 * `hairlineWidth` is the thinnest line that the platform can draw, so the rule between rows
 * differs with the screen's density.
 */
const styles = StyleSheet.create({
  merovaField: { marginHorizontal: 16, marginTop: 8 },
  list: { paddingVertical: 8 },
  row: { minHeight: 68, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: theme.border },
});
