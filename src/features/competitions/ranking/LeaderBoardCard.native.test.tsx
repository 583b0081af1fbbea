import { render, screen } from '@testing-library/react-native';
import { createRootStore } from '@/shell/RootStore';
import { FloatingCard } from './FloatingCard';
import { LeaderBoardCard } from './LeaderBoardCard';

const dana = { rank: 3, title: 'Dana', steps: 7153 };

test.each([
  ['of the list', <LeaderBoardCard key="row" {...dana} />],
  ['of the user', <FloatingCard key="row" {...dana} />],
  ['of the user that opens something', <FloatingCard key="row" {...dana} onPress={() => {}} />],
])('a screen reader hears the place, name and steps of a row %s at a single stop', async (_title, row) => {
  createRootStore();
  await render(row);
  const stops = screen.container.queryAll(({ type, props }) => type !== 'Text' && props.accessible === true);
  expect(stops).toHaveLength(1);
  expect(stops[0]).toHaveTextContent('3Dana7,153');
});
