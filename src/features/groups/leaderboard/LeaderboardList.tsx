import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactElement } from 'react';
import { t } from '@/core/i18n/t';
import { List } from '@/ui/lists/List';
import { EmptyState } from '@/ui/states/EmptyState';
import { LeaderBoardRow } from './LeaderBoardRow';
import type { LeaderboardRowItem, LeaderboardStore } from './LeaderboardStore';

interface Props {
  board: LeaderboardStore;
  /** Scrolls with the rows, and stays usable while they load. */
  header: ReactElement;
  footer?: ReactElement;
  Row?: ComponentType<{ item: LeaderboardRowItem }>;
}

export const LeaderboardList = observer(function LeaderboardList(props: Props) {
  const { board, header, footer, Row = LeaderBoardRow } = props;
  return (
    <List
      load={board.load}
      data={board.leaderboard}
      keyExtractor={({ place }) => String(place)}
      renderItem={({ item }) => <Row item={item} />}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ListEmptyComponent={
        <EmptyState
          picture={footprints}
          title={t('Groups:leaderboard.empty.title')}
          description={t('Groups:leaderboard.empty.description')}
        />
      }
    />
  );
});
