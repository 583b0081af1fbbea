import { isOnOurServer } from './baseUrl';
import { getAuthorizationHeader, getCommonHeaders } from './headers';
import { httpClient } from './httpClient';
import { getErrorMessage, getHttpStatus } from './httpErrors';

interface HttpRequest {
  url: string;
  method: 'GET' | 'POST' | 'HEAD';
  data?: unknown;
  headers?: Record<string, string>;
  /** The app's own headers, which tell about the phone and the user, stay out. */
  isAnonymous?: boolean;
  onError?: () => void;
}

/** A failed `httpRequest`; `statusCode` is absent when no answer arrived. */
export class HttpRequestError extends Error {
  override readonly name = 'HttpRequestError';
  readonly url: string;
  readonly statusCode: number | undefined;

  constructor(message: string, { url, statusCode }: { url: string; statusCode?: number }) {
    super(message);
    this.url = url;
    this.statusCode = statusCode;
  }
}

/** Fetches an absolute URL and resolves to the decoded body. The token goes along only to our own server. */
export async function httpRequest<Body>({
  url,
  method,
  data,
  headers,
  isAnonymous,
  onError,
}: HttpRequest): Promise<Body> {
  const own = !isAnonymous && { ...getCommonHeaders(), ...(isOnOurServer(url) && getAuthorizationHeader()) };
  try {
    return (await httpClient.request<Body>({ url, method, data, headers: { ...own, ...headers } })).data;
  } catch (error) {
    onError?.();
    throw new HttpRequestError(getErrorMessage(error), { url, statusCode: getHttpStatus(error) });
  }
}
