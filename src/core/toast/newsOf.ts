import { t } from '../i18n/t';

/** News that come after their form was left, with what they are about: another may be on its way by now. */
export const newsOf = (name: string | undefined, news: string) => (name ? t('Common:newsOf', { name, news }) : news);
