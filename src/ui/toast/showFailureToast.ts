import { t } from '@/core/i18n/t';
import { showToast } from './showToast';

/** For a failed action that has no words of its own. */
export const showFailureToast = () => showToast(t('Common:Error'), 'error');
