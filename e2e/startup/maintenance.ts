/*
 * Supplies one maintenance notice, in Hebrew, English and Arabic, to the journeys and the tour;
 * the journeys look for its English title and support address.
 */
import type { MaintenanceInfo } from '@devserver/api/Backend';

export const MAINTENANCE: MaintenanceInfo = {
  isOn: 1,
  supportEmail: 'help@example.com',
  title: { he: 'נחזור עד הצהריים', en: 'Back by noon', ar: 'سنعود قبل الظهر' },
  description: {
    he: 'אנחנו מעבירים את השרתים לבית חדש. הצעדים שלך ממשיכים להיספר.',
    en: 'We are moving our servers to a new home. Your steps still count.',
    ar: 'ننقل خوادمنا إلى مكان جديد. خطواتك ما زالت تُحتسب.',
  },
};
