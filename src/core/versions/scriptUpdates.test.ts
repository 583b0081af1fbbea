import * as restart from '@/platform/restart';
import { updates } from '@/platform/updates';
import { jsVersion } from './jsVersion';
import { syncWithCodePush } from './scriptUpdates';
import { getVersionReport } from './versionReport';

function setUp({ hasUpdate }: { hasUpdate: boolean }) {
  jest.useFakeTimers();
  jest.spyOn(updates, 'checkForUpdate').mockResolvedValue(hasUpdate ? { id: 'new' } : null);
  const shown: boolean[] = [];
  return {
    shown,
    modal: { setModalMandatoryJsIsVisible: (isVisible: boolean) => void shown.push(isVisible) },
    sync: jest.spyOn(updates, 'sync').mockResolvedValue('installed'),
    restartApp: jest.spyOn(restart, 'restartApp').mockReturnValue(),
  };
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([null, jsVersion])('updates quietly when the mandatory version is %p', async (mandatory) => {
  const { modal, shown, sync } = setUp({ hasUpdate: true });
  await syncWithCodePush(mandatory, modal);
  expect(sync.mock.calls).toEqual([['longerAbsence']]);
  expect(shown).toEqual([]);
});

test('a mandatory update blocks the app, then restarts it a second after the download', async () => {
  const { modal, shown, restartApp } = setUp({ hasUpdate: true });
  await syncWithCodePush(jsVersion + 1, modal);
  await jest.advanceTimersByTimeAsync(999);
  expect(shown).toEqual([true, false]);
  expect(restartApp).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test('a mandatory version that is not published yet blocks nothing', async () => {
  const { modal, shown, sync } = setUp({ hasUpdate: false });
  await syncWithCodePush(jsVersion + 1, modal);
  expect([shown, sync.mock.calls]).toEqual([[], []]);
});

test('a failed mandatory download keeps the app blocked', async () => {
  const { modal, shown, sync, restartApp } = setUp({ hasUpdate: true });
  sync.mockRejectedValue(new Error('offline'));
  await syncWithCodePush(jsVersion + 1, modal);
  await jest.advanceTimersByTimeAsync(1000);
  expect(shown).toEqual([true]);
  expect(restartApp).not.toHaveBeenCalled();
});

test('the report lists each update, and an empty section for none', async () => {
  setUp({ hasUpdate: true });
  expect(await getVersionReport()).toMatch(
    /^native:.+\nbuild:.+\njs:\d+\n---checkForUpdate---:\nid:new\n.+---pending---:\n$/s,
  );
});
