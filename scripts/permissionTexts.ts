/*
 * Keeps the permission texts as templates and fills them in for one edition of the app. The
 * constants are grouped by question and then by language; the function adds the questions whose
 * text depends on the edition, turns the table around to language first, and puts the app's name
 * in. The constants are left unchanged, so one edition's call does not affect the next.
 */
import type { Edition } from '../src/platform/settings/types';

/**
 * A text that lacks one of these languages fails the type check. The check in prebuildEditions.ts
 * lists the same three.
 */
type Texts = Record<'en' | 'he' | 'ar', string>;

/**
 * NAME must stand once in each text, because `replace` with a string changes only the first match.
 * The Hebrew texts begin with a right-to-left mark, since a name in Latin letters at the start
 * could otherwise turn the whole sentence left to right.
 */
const STEPS: Texts = {
  en: 'NAME reads your steps to turn them into coins.',
  he: '\u200fNAME קוראת את הצעדים שלך כדי להפוך אותם למטבעות.',
  ar: 'يقرأ NAME خطواتك ليحوّلها إلى عملات.',
};

/**
 * Only MEROVA shows this. It names the same four kinds of data that prebuildEditions.ts expects in
 * that edition's Android manifest.
 */
const HEALTH: Texts = {
  en: 'NAME reads your steps, sleep, weight and heart rate to reward you for healthy habits.',
  he: '\u200fNAME קוראת את הצעדים, השינה, המשקל והדופק שלך כדי לתגמל אותך על הרגלים בריאים.',
  ar: 'يقرأ NAME خطواتك ونومك ووزنك ونبضك ليكافئك على عاداتك الصحية.',
};

const LOCATION: Texts = {
  en: 'NAME uses your location to show offers near you.',
  he: '\u200fNAME משתמשת במיקום שלך כדי להציג הטבות בסביבה.',
  ar: 'يستخدم NAME موقعك ليعرض لك العروض القريبة منك.',
};

/**
 * Only HALVREN shows this, for both "always" questions; its question for use while the app is open
 * keeps the LOCATION text.
 */
const RACE: Texts = {
  en: 'NAME follows your movement during a race, to keep counting your steps while the screen is off.',
  he: '\u200fNAME עוקבת אחר התנועה שלך במהלך מרוץ, כדי להמשיך לספור צעדים גם כשהמסך כבוי.',
  ar: 'يتابع NAME حركتك أثناء السباق ليواصل عدّ خطواتك والشاشة مطفأة.',
};

const SHARED: Record<string, Texts> = {
  NSHealthUpdateUsageDescription: {
    en: 'NAME only reads your health data, and never changes it.',
    he: '\u200fNAME רק קוראת את נתוני הבריאות שלך, ולעולם לא משנה אותם.',
    ar: 'يقرأ NAME بياناتك الصحية فقط ولا يغيّرها أبدًا.',
  },
  NSLocationWhenInUseUsageDescription: LOCATION,
  NSMotionUsageDescription: STEPS,
  NSCameraUsageDescription: {
    en: 'NAME uses the camera to scan codes, take your profile picture and record trainings.',
    he: '\u200fNAME משתמשת במצלמה כדי לסרוק קודים, לצלם תמונת פרופיל ולהקליט אימונים.',
    ar: 'يستخدم NAME الكاميرا لمسح الرموز والتقاط صورة ملفك الشخصي وتسجيل التمارين.',
  },
  NSMicrophoneUsageDescription: {
    en: 'NAME records sound with the training videos you make.',
    he: '\u200fNAME מקליטה קול יחד עם סרטוני האימון שלך.',
    ar: 'يسجّل NAME الصوت مع فيديوهات التمارين التي تصوّرها.',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'NAME lets you choose a picture for your profile or group.',
    he: '\u200fNAME מאפשרת לך לבחור תמונה לפרופיל או לקבוצה.',
    ar: 'يتيح لك NAME اختيار صورة لملفك الشخصي أو لمجموعتك.',
  },
  NSPhotoLibraryAddUsageDescription: {
    en: 'NAME saves the pictures that you choose to keep from the share menu.',
    he: '\u200fNAME שומרת את התמונות שבחרת לשמור מתפריט השיתוף.',
    ar: 'يحفظ NAME الصور التي تختار الاحتفاظ بها من قائمة المشاركة.',
  },
};

/** What an iPhone tells the user with each question for a permission: by language, and then by the question's key. */
export function getPermissionTexts(edition: Edition, name: string): Record<keyof Texts, Record<string, string>> {
  // The store wants a text for whatever the libraries could ask, also where the app never does.
  const always = edition === 'HALVREN' ? RACE : LOCATION;
  // MEROVA gets HEALTH and LOCATION here, HALVREN gets STEPS and RACE, and another edition STEPS
  // and LOCATION.
  const texts = {
    ...SHARED,
    NSHealthShareUsageDescription: edition === 'MEROVA' ? HEALTH : STEPS,
    NSLocationAlwaysAndWhenInUseUsageDescription: always,
    NSLocationAlwaysUsageDescription: always,
  };
  const inLanguage = (language: keyof Texts) =>
    Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, text[language].replace('NAME', name)]));
  return { en: inLanguage('en'), he: inLanguage('he'), ar: inLanguage('ar') };
}
