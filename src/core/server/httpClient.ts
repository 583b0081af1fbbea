import axios, { type InternalAxiosRequestConfig } from 'axios';
import { CHANGING_CALLS } from '@/core/state/changingCalls';
import { wait } from '@/core/time';
import { isIos } from '@/platform/device';
import { getBaseUrl } from './baseUrl';
import { isConnectionUp } from './connection';
import { isNetworkError } from './httpErrors';

const TIMEOUT_MS = 30_000;
const AT_ONCE_MS = 1_000;
/** Later the server would take a repeated purchase for a second one. */
const LATEST_REPEAT_MS = 3_000;
const LATEST_ARRIVAL_MS = 4_000;

const send = axios.getAdapter(axios.defaults.adapter);

let repeatedAt = -Infinity;

/** Whether a call was sent again since then. The server may have got it twice, and refuse the second for the first. */
export const hasRepeatedSince = (time: number): boolean => repeatedAt >= time;

/** Sends a call again. A change is given up if the phone takes so long to connect that it would come as a second one. */
function repeat(config: InternalAxiosRequestConfig, sentAt: number) {
  if (!CHANGING_CALLS.has(config.url?.slice(getBaseUrl().length) ?? '')) return send(config);
  const connecting = new AbortController();
  const timer = setTimeout(() => connecting.abort(), sentAt + LATEST_ARRIVAL_MS - Date.now());
  const onUploadProgress = () => clearTimeout(timer);
  return send({ ...config, signal: connecting.signal, onUploadProgress }).finally(onUploadProgress);
}

/** The one HTTP client. Features go through `httpCall` and `httpRequest`, which add the headers. */
export const httpClient = axios.create({
  timeout: TIMEOUT_MS,
  // The app lives without cookies, and in a browser each call would wait for one to be read.
  withXSRFToken: false,
  // An iPhone ends an app's connections while it is away, and notices it late: the first calls after a return fall into
  // them, and fail at once. It repeats a GET by itself, but no POST.
  async adapter(config) {
    const sentAt = Date.now();
    try {
      return await send(config);
    } catch (error) {
      const isUnsent = isIos() && isNetworkError(error) && isConnectionUp() && Date.now() - sentAt < AT_ONCE_MS;
      if (!isUnsent) throw error;
      await wait(AT_ONCE_MS);
      // The phone may have slept meanwhile.
      if (Date.now() - sentAt > LATEST_REPEAT_MS) throw error;
      repeatedAt = Date.now();
      return repeat(config, sentAt);
    }
  },
});
