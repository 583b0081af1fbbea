import { isOnOurServer } from './baseUrl';
import { getAuthorizationHeader, getCommonHeaders } from './headers';
import { httpClient } from './httpClient';
import { getErrorMessage, getHttpStatus, HttpRequestError } from './httpErrors';

interface HttpRequest {
  url: string;
  method: 'GET' | 'POST' | 'HEAD';
  data?: unknown;
  headers?: Record<string, string>;
  /** The app's own headers, which tell about the phone and the user, stay out. */
  isAnonymous?: boolean;
  onError?: () => void;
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
