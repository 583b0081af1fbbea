import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { t } from '@/core/i18n/t';
import { Load } from '@/core/state/Load';
import { List } from './List';

// The list draws further rows on a timer, which must not fire behind a test's back.
jest.useFakeTimers();

const renderItem = ({ item }: { item: string }) => <Text>{item}</Text>;

test('a list says it is empty only after a good load, and a failed one can be retried', async () => {
  const request = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue([]);
  const load = new Load<string[]>('test', request);
  await render(<List load={load} data={[]} renderItem={renderItem} ListEmptyComponent={<Text>Nothing</Text>} />);
  expect(screen.getByTestId('skeleton')).toBeTruthy();

  await act(() => load.run());
  expect(screen.queryByText('Nothing')).toBeNull();

  await fireEvent.press(screen.getByText(t('displays:failed.retry')));
  expect(await screen.findByText('Nothing')).toBeTruthy();
});

test('rows that share a key, or have none, leave with their items', async () => {
  const rows = [
    { name: 'Salad' },
    { id: 2, name: 'Tea' },
    { name: 'Coffee' },
    { id: 2, name: 'Massage' },
    { name: 'Cake' },
  ];
  const listOf = (data: typeof rows) => (
    <List data={data} keyExtractor={({ id }) => String(id)} renderItem={({ item }) => <Text>{item.name}</Text>} />
  );
  await render(listOf(rows));
  await screen.rerender(listOf(rows.slice(3)));
  expect(screen.getAllByText(/./).map(({ children }) => children[0])).toEqual(['Massage', 'Cake']);
});

test.each([
  { when: 'it has items', props: {}, calls: 1 },
  { when: 'it is empty', props: { data: [] }, calls: 0 },
  { when: 'a page is loading', props: { isLoadingMore: true }, calls: 0 },
  { when: 'a page failed', props: { onRetryMore: jest.fn() }, calls: 0 },
])('at its end a list asks for $calls pages when $when', async ({ props, calls }) => {
  const onEndReached = jest.fn();
  await render(<List testID="list" data={['a']} renderItem={renderItem} onEndReached={onEndReached} {...props} />);
  screen.getByTestId('list').props.onEndReached?.({ distanceFromEnd: 0 });
  expect(onEndReached).toHaveBeenCalledTimes(calls);
});
