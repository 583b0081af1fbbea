/*
 * Supplies the wording for the modal that tells someone without an organisation code that the
 * international app needs one, and offers the Israeli app or support instead. Some entries carry
 * three translations and follow the app's language, while others go through the helper below,
 * which repeats one string under he, en and ar. Both kinds end up with the same shape, so a lookup
 * needs no special case for the fixed ones.
 */
import type { TextTable } from '../types';

/** This modal has language buttons of its own, so each of its texts is the same whatever the app's language. */
const fixed = (text: string) => ({ he: text, en: text, ar: text });

/**
 * The helper has to be defined above this table, because its calls run while the module loads and
 * a const can't be used before its declaration. Keys ending in .hebrew repeat the he string of
 * their partner: modal.button.support.hebrew yields "פנייה לתמיכה" even when en is asked for,
 * while modal.button.support yields "Contact support". The Hebrew is typed out in both, so edit
 * them together. The .english suffix on mailSubject doesn't fix its language: that entry still has
 * three translations.
 */
export const loginNoCodeTexts = {
  'loginOrRegisterPendrixGlobal:modal.button.english': fixed('English'),
  'loginOrRegisterPendrixGlobal:modal.button.hebrew': fixed('עברית'),
  'loginOrRegisterPendrixGlobal:modal.description': {
    he: 'הגרסה הבין־לאומית פתוחה רק דרך ארגון. בישראל אפשר להצטרף גם בלי קוד.',
    en: 'The international app is open only through an organisation. In Israel, anyone can join without a code.',
    ar: 'النسخة الدولية متاحة عبر مؤسسة فقط. في إسرائيل يمكن الانضمام بدون رمز.',
  },
  'loginOrRegisterPendrixGlobal:modal.description.hebrew': fixed(
    'הגרסה הבין־לאומית פתוחה רק דרך ארגון. בישראל אפשר להצטרף גם בלי קוד.',
  ),
  'loginOrRegisterPendrixGlobal:modal.button.goToPendrixIsrael': {
    he: 'מעבר לאפליקציה הישראלית',
    en: 'Switch to the Israeli app',
    ar: 'الانتقال إلى التطبيق الإسرائيلي',
  },
  'loginOrRegisterPendrixGlobal:modal.button.goToPendrixIsrael.hebrew': fixed('מעבר לאפליקציה הישראלית'),
  'loginOrRegisterPendrixGlobal:modal.button.support': {
    he: 'פנייה לתמיכה',
    en: 'Contact support',
    ar: 'التواصل مع الدعم',
  },
  'loginOrRegisterPendrixGlobal:modal.button.support.hebrew': fixed('פנייה לתמיכה'),
  'loginOrRegisterPendrixGlobal:modal.support.mailSubject.english': {
    he: 'אין לי קוד ארגון',
    en: 'I don’t have an organisation code',
    ar: 'ليس لديّ رمز مؤسسة',
  },
  'loginOrRegisterPendrixGlobal:modal.support.mailSubject.hebrew': fixed('אין לי קוד ארגון'),
} satisfies TextTable;
