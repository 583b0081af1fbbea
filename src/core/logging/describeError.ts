import { getErrorMessage, getHttpStatus, getHttpUrl, HttpRequestError } from '@/core/server/httpErrors';

/** What a log may say of an error. An HTTP error also holds the request's headers and body, which must stay out. */
export function describeError(error: unknown) {
  const isRequestError = error instanceof HttpRequestError;
  return {
    message: getErrorMessage(error),
    statusCode: isRequestError ? error.statusCode : getHttpStatus(error),
    url: isRequestError ? error.url : getHttpUrl(error),
    code: typeof error === 'object' && error !== null && 'code' in error ? error.code : undefined,
    stack: error instanceof Error ? error.stack : undefined,
  };
}
