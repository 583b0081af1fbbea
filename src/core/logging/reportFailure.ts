import { getEnvironmentParameter } from '@/core/environment';
import { t } from '@/core/i18n/t';
import { getHttpStatus, getPendrixError, isNetworkError } from '@/core/server/httpErrors';
import { showAlert } from '@/platform/alert';
import { describeError } from './describeError';
import { logEventHttpError, logException } from './log';
import { scrubSecrets } from './scrubSecrets';

const QUIET_STATUSES = [401, 503];

/** The general alert, which carries the server's own text unchanged. */
export const showGeneralAlert = (message: string) =>
  showAlert(t('logger:sagas.alert'), message, [{ text: t('logger:sagas.close') }]);

function getAlertMessage(error: unknown): string | undefined {
  const status = getHttpStatus(error);
  const isQuiet = isNetworkError(error) || (status !== undefined && QUIET_STATUSES.includes(status));
  return getPendrixError(error) ?? (isQuiet ? undefined : t('logger:sagas.oops'));
}

/**
 * The general alert policy, for work that the user did not ask for; what they did ends in `showFailureToast`. The server's
 * own text is shown unchanged; a lost connection, 401 and 503 show nothing; anything else shows the general alert. All but a
 * lost connection are logged under `logger`.
 */
export function reportFailure(error: unknown, logger: string, isSilent = false): void {
  const message = isSilent ? undefined : getAlertMessage(error);
  if (message) showGeneralAlert(message);

  const status = getHttpStatus(error);
  const hasFailingStatus = status !== undefined && status !== 200;
  if (hasFailingStatus) logEventHttpError(error, logger);

  if (getEnvironmentParameter('IS_DEV')) console.log(logger, scrubSecrets(describeError(error)));
  else if (!hasFailingStatus && !isNetworkError(error)) logException(error, logger, true);
}
