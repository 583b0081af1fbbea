import { DAY_MS } from '@/core/time';
import { Unfinished } from './Unfinished';

test('what nobody finishes is forgotten after a day', () => {
  jest.useFakeTimers();
  const unfinished = new Unfinished();
  const film = {};
  unfinished.add(film);
  unfinished.add({});
  unfinished.delete(film);
  jest.setSystemTime(Date.now() + DAY_MS - 1);
  expect(unfinished.isAny).toBe(true);
  jest.setSystemTime(Date.now() + 1);
  expect(unfinished.isAny).toBe(false);
});
