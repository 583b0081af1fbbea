/*
 * Checks which failed downloads `getServedAnimation` remembers, by queueing one failure and one
 * file for each animation and counting on the download map that outlives the calls.
 */
import { getAnimationFromS3 } from '@/core/server/getAnimationFromS3';
import { HttpRequestError } from '@/core/server/httpErrors';
import { setUpApp } from '@test/setUpApp';
import { getServedAnimation } from './servedAnimation';

jest.mock('@/core/server/getAnimationFromS3');

test('an animation whose download broke off is fetched the next time, and a missing one is not', async () => {
  setUpApp({ settings: { CONTENT_URL: 'https://content.example/' } });
  const [file, standIn] = [{ v: 'theirs' }, { v: 'ours' }];
  const fetchFile = jest.mocked(getAnimationFromS3);
  const failure = (statusCode?: number) => new HttpRequestError('Failed', { url: '', statusCode });

  // The failure without a status counts as a lost answer and drops its map entry, so the second
  // call fetches the file. The third finds that download in the map.
  fetchFile.mockRejectedValueOnce(failure()).mockResolvedValueOnce(file);
  expect(await getServedAnimation('raceStars', standIn)).toBe(standIn);
  expect(await getServedAnimation('raceStars', standIn)).toBe(file);
  expect(await getServedAnimation('raceStars', standIn)).toBe(file);

  // A 404 is an answer, so its empty result stays in the map and the queued file is never asked
  // for. Another animation is needed, as `raceStars` is already stored.
  fetchFile.mockRejectedValueOnce(failure(404)).mockResolvedValueOnce(file);
  expect(await getServedAnimation('breathing', standIn)).toBe(standIn);
  expect(await getServedAnimation('breathing', standIn)).toBe(standIn);
});
