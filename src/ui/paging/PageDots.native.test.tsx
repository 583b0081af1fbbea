import { render, screen } from '@testing-library/react-native';
import { PageDots } from './PageDots';

test.each([
  ['only tell the position are one stop', undefined, 1],
  ['lead to their pages are one each', () => {}, 3],
])('for a screen reader, dots that %s', async (_title, onSelect, stops) => {
  await render(<PageDots count={3} index={0} onSelect={onSelect} />);
  expect(screen.container.queryAll(({ props }) => props.accessible || props.focusable)).toHaveLength(stops);
});
