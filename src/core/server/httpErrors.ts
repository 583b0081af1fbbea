import { isAxiosError } from 'axios';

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

/** The message of whatever was caught, be it an error, a record from native code or a text. For logs, not for users. */
export function getErrorMessage(error: unknown): string {
  if (typeof error !== 'object' || error === null) return String(error);
  return 'message' in error ? String(error.message) : 'Unknown error';
}

/** Whether a call failed because no connection could be made. */
export function isNetworkError(error: unknown): boolean {
  return getErrorMessage(error) === 'Network Error';
}

/** The HTTP status of a failed call; nothing when no answer arrived. */
export function getHttpStatus(error: unknown): number | undefined {
  return isAxiosError(error) ? error.response?.status : undefined;
}

/** Whether a call was sent, and no answer came: the server may still have done what it asked. */
export function isAnswerLost(error: unknown): boolean {
  if (error instanceof HttpRequestError) return error.statusCode === undefined;
  return isAxiosError(error) && !error.response;
}

/** The URL that a failed call finally requested. */
export function getHttpUrl(error: unknown): string | undefined {
  return isAxiosError(error) ? error.response?.request?.responseURL || error.config?.url : undefined;
}

/** The text that the server wrote for the user about a failed call, to be shown unchanged. */
export function getPendrixError(error: unknown): string | undefined {
  const text = isAxiosError<{ pendrixError?: unknown } | null>(error) && error.response?.data?.pendrixError;
  return typeof text === 'string' && text ? text : undefined;
}
