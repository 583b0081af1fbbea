import { logException } from '@/core/logging/log';
import { Load } from './Load';

jest.mock('@/core/logging/log');

function setUp() {
  const requests: { page: number; answer(data: string): void; fail(error: Error): void }[] = [];
  const onLoaded = jest.fn();
  const request = (page: number) => new Promise<string>((answer, fail) => requests.push({ page, answer, fail }));
  return { load: new Load('getData', request, onLoaded), requests, onLoaded };
}

test('only the latest request writes, however the earlier ones end', async () => {
  const { load, requests, onLoaded } = setUp();
  const [failed, overtaken, latest] = [load.run(1), load.run(2), load.run(3)];

  requests[0]?.fail(new Error('Down'));
  await failed;
  expect(load).toMatchObject({ status: 'loading', isFetching: true });

  requests[2]?.answer('third');
  requests[1]?.answer('second');
  expect([await overtaken, await latest]).toEqual([false, true]);
  expect(load).toMatchObject({ status: 'ready', data: 'third', isFetching: false });
  expect(onLoaded.mock.calls).toEqual([['third']]);
});

test('a failure is logged, and a retry repeats the request', async () => {
  const { load, requests } = setUp();
  const error = new Error('Down');
  const run = load.run(4);
  requests[0]?.fail(error);
  await run;
  expect(load).toMatchObject({ status: 'failed', isFetching: false, error });
  expect(logException).toHaveBeenLastCalledWith(error, 'getData', false, undefined);

  load.retry();
  expect([load.status, requests[1]?.page]).toEqual(['loading', 4]);
});

test('a refresh keeps what is shown, even when it fails', async () => {
  const { load, requests } = setUp();
  const first = load.refresh(1);
  expect(load.isRefreshing).toBe(false);
  requests[0]?.answer('shown');
  await first;

  const second = load.refresh(1);
  expect(load.isRefreshing).toBe(true);
  requests[1]?.fail(new Error('Down'));
  expect(await second).toBe(false);
  expect(load).toMatchObject({ status: 'ready', data: 'shown', isFetching: false });
});

test('an answer that the store cannot take is a failure, and leaves the last data', async () => {
  const { load, requests, onLoaded } = setUp();
  const first = load.run(1);
  requests[0]?.answer('sound');
  await first;

  onLoaded.mockImplementationOnce(() => {
    throw new Error('No name');
  });
  const second = load.run(1);
  requests[1]?.answer('damaged');
  expect(await second).toBe(false);
  expect(load).toMatchObject({ status: 'failed', error: Error('No name'), data: 'sound', isFetching: false });
  expect(logException).toHaveBeenLastCalledWith(expect.any(Error), 'getData-onLoaded', false, undefined);
});
