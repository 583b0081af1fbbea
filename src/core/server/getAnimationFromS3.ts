import { httpRequest } from './httpRequest';

/** Fetches a Lottie file from the content server, which is told nothing about the user. */
export async function getAnimationFromS3(url: string): Promise<object> {
  const file = await httpRequest<unknown>({ url, method: 'GET', isAnonymous: true });
  if (typeof file !== 'object' || file === null) throw new Error(`No animation: ${url}`);
  return file;
}
