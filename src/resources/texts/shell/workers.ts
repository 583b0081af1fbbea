/*
 * Tells a user whose Facebook login came without an email address to sign up with email and
 * password instead.
 */
import type { TextTable } from '../types';

export const workerTexts = {
  'auth:facebook.sagas': {
    he: 'לא קיבלנו מפייסבוק כתובת מייל. אפשר להירשם עם מייל וסיסמה.',
    en: 'Facebook didn’t share an email address with us. You can sign up with an email and password instead.',
    ar: 'لم نحصل على بريد إلكتروني من فيسبوك. يمكنك التسجيل بالبريد الإلكتروني وكلمة المرور.',
  },
} satisfies TextTable;
