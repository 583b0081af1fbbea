import { observable, runInAction } from 'mobx';
import { isAnswerLost } from '@/core/server/httpErrors';
import { httpRequest } from '@/core/server/httpRequest';
import { onceBack } from '@/core/state/onceBack';

/** How the files of the content server fared in this run of the app, by address. */
const arrivals = observable.map<string, boolean>();

export const hasArrived = (address: string | undefined) => address !== undefined && arrivals.get(address) === true;
export const hasFailed = (address: string | undefined) => address !== undefined && arrivals.get(address) === false;

export function noteArrival(address: string, isThere: boolean): void {
  if (!isThere && !hasFailed(address)) onceBack(() => void forgetFailure(address));
  arrivals.set(address, isThere);
}

/** Lets a file whose download broke off be asked for again, unless the server says that there is none. */
async function forgetFailure(address: string): Promise<void> {
  const isMissing = await httpRequest({ url: address, method: 'HEAD', isAnonymous: true }).then(
    () => false,
    (error) => !isAnswerLost(error),
  );
  if (!isMissing) runInAction(() => arrivals.delete(address));
}
