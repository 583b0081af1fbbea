import { act, cleanup, render } from '@testing-library/react-native';
import { getRootStore } from '@/core/rootStore';
import { clearHttpHeaders } from '@/core/server/headers';
import { clearStorage } from '@/core/storage/records';
import { navigateToServerRoute } from '@/navigation/actions';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';
import { App } from '@/shell/App';
import type { Backend } from '@devserver/api/Backend';
import { phoneSetupOf } from '@devserver/phoneSetup';
import { connectBackend } from '../connectBackend';
import type { AnyVisit, RouteKey } from './visits/types';

const STEPS = 10;
const FRAME_MS = 200;

/** Moves the clock in several steps, because React draws only between them. */
export async function passTime(milliseconds: number): Promise<void> {
  for (let step = 0; step < STEPS; step++) await act(() => jest.advanceTimersByTimeAsync(milliseconds / STEPS));
}

/** Lets prompt answers arrive and transitions end. */
export const settle = () => passTime(2_000);

interface Options {
  user?: 'demo' | 'none';
  /** Changes the server or the storage before the app starts. */
  prepare?(server: Backend): unknown;
}

/** Installs and starts the whole app in English, with a server of its own and a clock that only `passTime` moves. */
export async function startApp({ user = 'demo', prepare }: Options = {}) {
  await cleanup();
  jest.useFakeTimers();
  // Looping animations would otherwise take most of the run.
  globalThis.requestAnimationFrame = (draw) => Number(setTimeout(() => draw(performance.now()), FRAME_MS));
  globalThis.cancelAnimationFrame = (frame) => clearTimeout(frame ?? undefined);
  const server = connectBackend();
  const edition = settings.APP_EDITION;
  const setup = phoneSetupOf(server.world, { edition, user, language: 'en' });
  Object.assign(settings, setup.settings);
  const isSimulated = 'phoneSetup' in globalThis;
  if (isSimulated) (await import('@/platform/simulator/state')).changePhone({ ...setup.phone });
  clearHttpHeaders();
  await clearStorage();
  for (const [key, text] of Object.entries(setup.install ?? {})) await storage.set(key, text);
  await prepare?.(server);

  await render(<App />);
  await settle();
  return { server, member: server.member(edition), rootStore: getRootStore() };
}

export type RunningApp = Awaited<ReturnType<typeof startApp>>;

/** Opens a screen as the one before it would. */
export async function open(app: RunningApp, key: RouteKey, { before, params }: AnyVisit): Promise<void> {
  await act(async () => {
    await before?.(app);
    navigateToServerRoute(key, typeof params === 'function' ? await params(app) : params);
  });
  await settle();
}
