import { findRootStore } from '@/core/rootStore';
import { getHttpStatus, getHttpUrl } from '@/core/server/httpErrors';
import { describeError } from './describeError';
import { enqueueLog } from './logSink';

export const LOG_LEVEL_INFO = 'info';
export const LOG_LEVEL_WARN = 'warn';
export const LOG_LEVEL_ERROR = 'error';

export const TAG_USER_NOT_IN_GROUP = 'userNotInGroup';
export const TAG_MANDATORY_JS = 'mandatoryJs';

export interface LogEntry {
  message: string;
  userId?: number | null;
  extra?: unknown;
  /** One of the `LOG_LEVEL_` constants, or the level that native code sent. */
  level?: string | null;
  tags?: string | string[] | null;
  /** Fields by which the record is searched. */
  extraIndexed?: object | null;
}

/** Hands a record to the log service, without its secrets. Returns at once and never throws. */
export function sendLog(entry: LogEntry): void;
export function sendLog(
  message: string,
  userId?: LogEntry['userId'],
  extra?: unknown,
  level?: LogEntry['level'],
  force?: boolean | null,
  tags?: LogEntry['tags'],
): void;
export function sendLog(
  first: string | LogEntry,
  userId?: LogEntry['userId'],
  extra?: unknown,
  level?: LogEntry['level'],
  force?: boolean | null,
  tags?: LogEntry['tags'],
): void {
  const entry = typeof first === 'string' ? { message: first, userId, extra, level, tags } : first;
  enqueueLog({
    message: entry.message,
    userId: entry.userId ?? null,
    extra: entry.extra ?? null,
    level: entry.level ?? null,
    force: force ?? null,
    tags: entry.tags ? [entry.tags].flat() : null,
    extraIndexed: entry.extraIndexed ?? null,
  });
}

/** A timing breadcrumb. */
export function debugDuration(message: string, details?: object): void {
  sendLog({ message, tags: 'screenDuration', extraIndexed: details });
}

/** Reports a failure that the caller has handled; `tag` names the operation. Shows nothing and never throws. */
export function logException(error: unknown, tag?: string, force = false, extra?: object): void {
  const description = describeError(error);
  sendLog(description.message, currentUserId(), { ...extra, error: description }, LOG_LEVEL_ERROR, force, tag);
}

/** Reports a failed server call by its status and URL. */
export function logEventHttpError(error: unknown, context: string): void {
  const record = { context, errorStr: String(error), statusCode: getHttpStatus(error), url: getHttpUrl(error) };
  sendLog('http error', currentUserId(), record, LOG_LEVEL_WARN, false, 'httpError');
}

const currentUserId = () => findRootStore()?.userInfoStore.userId;
