import { screen } from '@testing-library/react-native';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { CurrentUserPosition } from './CurrentUserPosition';
import type { LeaderboardStore } from './LeaderboardStore';

test.each([
  ['a place can be shared', { position: 7, steps: 3500 }, 1],
  ['whoever has none yet has nothing to share', { steps: 0 }, 0],
])('%s', async (_title, currentUserPosition, buttons) => {
  setUpApp();
  await renderPopup(<CurrentUserPosition board={{ currentUserPosition } as LeaderboardStore} />);
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});
