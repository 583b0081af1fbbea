import { TEST_SETTINGS } from '../settings';

globalThis.phoneSetup = { settings: { ...TEST_SETTINGS } };

beforeEach(() => {
  const { switchOn } = jest.requireActual<typeof import('@/platform/simulator/state')>('@/platform/simulator/state');
  switchOn({ install: {} });
});
