import { useState } from 'react';
import { t } from '@/core/i18n/t';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showToast } from '@/ui/toast/showToast';

/** The OK button of a popup that stays open until the server has its answer. Call it in an observer. */
export function useSending(tag: string, send: () => Promise<void>) {
  const [action] = useState(() => new OneAtATime(tag, send, () => showToast(t('Common:Error'))));
  return { onOkPress: action.run, isLoading: action.isRunning };
}
