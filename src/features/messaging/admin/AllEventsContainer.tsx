/*
 * Shows the events held in the shared state as a plain table for administrators. Nothing is
 * requested here; the table draws whatever rows the state holds and works out its columns from
 * them.
 */
import clipboard from 'fluentui-emoji/icons/flat/clipboard.svg';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventRow } from '@/core/actions/slices/events';
import { useActionState } from '@/core/actions/useActionState';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { List } from '@/ui/lists/List';
import { EmptyState } from '@/ui/states/EmptyState';
import { TextRegular, TitleSmall } from '@/ui/text/texts';
import { AdminPage } from './AdminPage';

export function AllEventsContainer() {
  const { events } = useActionState('events');
  return (
    <AdminPage title={t('allEvents:adminContainer.header')}>
      <Table rows={events} />
    </AdminPage>
  );
}

/** Its columns are the fields of the first row. */
function Table({ rows }: { rows: EventRow[] }) {
  // A first row of { id: 1, name: 'A' } gives the columns id and name. A field that only later
  // rows have is not shown, and one they lack leaves an empty cell. Without rows there are no
  // columns.
  const columns = Object.keys(rows[0] ?? {});
  // Header and rows share this function, so their equally wide cells line up.
  const drawRow = (Cell: typeof TextRegular, textOf: (column: string) => ReactNode) => (
    <View style={styles.row}>
      {columns.map((column) => (
        <Cell key={column} isCentered style={styles.cell}>
          {textOf(column)}
        </Cell>
      ))}
    </View>
  );
  return (
    <List
      data={rows}
      ListHeaderComponent={rows.length > 0 ? drawRow(TitleSmall, (column) => column) : undefined}
      renderItem={({ item }) => drawRow(TextRegular, (column) => item[column])}
      ListEmptyComponent={<EmptyState picture={clipboard} title={t('allEvents:empty')} testID="noRows" />}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 12, borderBottomWidth: 1, borderColor: theme.border },
  cell: { flex: 1 },
});
