import { useEffect, useState } from 'react';
import { getAnimationFromS3 } from '@/core/server/getAnimationFromS3';
import { isAnswerLost } from '@/core/server/httpErrors';
import { servedAnimations, type ServedAnimationName } from '@/editions/served/animations';
import { getServedAddress } from '@/editions/served/findServed';

const PATIENCE_MS = 2000;

/** The downloads of this run, which end without a file when they fail. One that broke off is tried again the next time. */
const downloads = new Map<string, Promise<object | undefined>>();

function download(address: string): Promise<object | undefined> {
  const fetchFile = () =>
    getAnimationFromS3(address).catch((error: unknown) => {
      if (isAnswerLost(error)) downloads.delete(address);
      return undefined;
    });
  const running = downloads.get(address) ?? fetchFile();
  downloads.set(address, running);
  return running;
}

/** The operator's Lottie file, or `standIn` when there is none or it is long in coming. */
export async function getServedAnimation(name: ServedAnimationName, standIn: object): Promise<object> {
  const address = getServedAddress(servedAnimations[name].path);
  if (!address) return standIn;
  const patience = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE_MS));
  return (await Promise.race([download(address), patience])) ?? standIn;
}

/** As `getServedAnimation`; nothing until it is settled, so that an animation never starts over as another. */
export function useServedAnimation(name: ServedAnimationName, standIn: object): object | undefined {
  const [source, setSource] = useState<object>();
  useEffect(() => {
    let isShown = true;
    void getServedAnimation(name, standIn).then((file) => isShown && setSource(file));
    return () => void (isShown = false);
  }, [name, standIn]);
  return source;
}
