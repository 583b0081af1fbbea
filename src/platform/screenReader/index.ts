import type { ScreenReader } from './types';

export const screenReader: ScreenReader = { followsKeyboard: true, tabRole: 'tab', useIsOn: () => false };
