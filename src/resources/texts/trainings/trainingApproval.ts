/*
 * Holds the Hebrew, English and Arabic wordings for checking workout videos, from the verdict and
 * the length a reviewer enters to the refusals, the input errors and the empty queue. The table is
 * plain data: loading the module only builds the object, and a wording is reached through its key.
 * Every entry takes the simplest shape that TextTable allows, one string for each language, so
 * none of them varies by gender, segment or count. An entry that must vary can take a richer shape
 * in one language and leave the other two as they are.
 */
import type { TextTable } from '../types';

/**
 * With satisfies, the compiler checks each entry for its three languages yet keeps the exact keys
 * in the type; an annotation of TextTable would widen them to any string, and a mistyped key would
 * then pass. The placeholder amountOfVideosToCheck must keep the same spelling in all three
 * languages, or one of them is left without its number. trainings:approval.getNew has the same
 * words without a count, so it needs no parameter. The limits, 0 to 5 minutes and 0 to 60 seconds,
 * are written into the sentences: a changed limit means editing three strings for each message,
 * since nothing here derives them.
 */
export const trainingApprovalTexts = {
  'TrainingApproveNew:topBar.title': { he: 'אישור אימונים', en: 'Approve workouts', ar: 'اعتماد التمارين' },
  'TrainingApproveNew:watchVideoButton': { he: 'צפייה בסרטון', en: 'Watch the video', ar: 'مشاهدة الفيديو' },
  'TrainingApproveNew:TrainingDesciptionPopup.button': { he: 'הבנתי', en: 'Got it', ar: 'فهمت' },
  'TrainingApproveNew:trainingName:strength': { he: 'אימון כוח', en: 'Strength workout', ar: 'تمرين قوة' },
  'TrainingApproveNew:trainingName:flexibility': { he: 'אימון גמישות', en: 'Flexibility workout', ar: 'تمرين مرونة' },
  'TrainingApproveNew:trainingName:aerobic': { he: 'אימון אירובי', en: 'Aerobic workout', ar: 'تمرين هوائي' },
  'TrainingApproveNew:trainingName:hiit': { he: 'אימון אינטרוולים', en: 'HIIT workout', ar: 'تمرين متقطع' },

  'TrainingApprovalNew:buttons.getNewButton': {
    he: 'שליחה והבא ({{amountOfVideosToCheck}})',
    en: 'Send and next ({{amountOfVideosToCheck}})',
    ar: 'إرسال والتالي ({{amountOfVideosToCheck}})',
  },
  'TrainingApprovalNew:userUnauthorizedToApproveTrainingError': {
    he: 'אין לך הרשאה לאשר אימונים',
    en: 'You aren’t allowed to approve workouts',
    ar: 'ليست لديك صلاحية اعتماد التمارين',
  },
  'TrainingApprovalNew:userAlreadyGotCoinsForThisVideoError': {
    he: 'על הסרטון הזה כבר ניתנו מטבעות',
    en: 'This video has already earned its coins',
    ar: 'سبق منح عملات عن هذا الفيديو',
  },
  'TrainingApprovalNew:userUnauthorizedSentTrainingToCheckError': {
    he: 'לשולח הסרטון אין הרשאה לשלוח אימונים',
    en: 'The sender isn’t allowed to send workouts',
    ar: 'ليست لدى المرسل صلاحية إرسال التمارين',
  },
  'TrainingApprovalNew:generalError': {
    he: 'משהו השתבש. כדאי לנסות שוב',
    en: 'Something went wrong. Please try again',
    ar: 'حدث خطأ. يُرجى المحاولة مجددًا',
  },

  'TrainingApproval:TopHeader.title': { he: 'בדיקת אימון', en: 'Review a workout', ar: 'مراجعة تمرين' },
  'TrainingApproval:isTrainingNotApproved.text': {
    he: 'האימון לא מאושר',
    en: 'The workout is not approved',
    ar: 'التمرين غير معتمد',
  },
  'TrainingApproval:inAppropriateContent.text': {
    he: 'התוכן לא הולם',
    en: 'The content is inappropriate',
    ar: 'المحتوى غير لائق',
  },
  'TrainingApproval:isChallengeApproved.text': {
    he: 'האתגר הושלם',
    en: 'The challenge was met',
    ar: 'تم إنجاز التحدي',
  },
  'TrainingApproval:validatedMinutes.minutes': { he: 'דקות', en: 'Minutes', ar: 'دقائق' },
  'TrainingApproval:validatedMinutes.seconds': { he: 'שניות', en: 'Seconds', ar: 'ثوانٍ' },
  'TrainingApproval:validatedMinutes.error': {
    he: 'יש להזין בין 0 ל־5 דקות',
    en: 'Enter 0 to 5 minutes',
    ar: 'يُرجى إدخال قيمة من 0 إلى 5 دقائق',
  },
  'TrainingApproval:validatedMinutes.errorSeconds': {
    he: 'יש להזין בין 0 ל־60 שניות',
    en: 'Enter 0 to 60 seconds',
    ar: 'يُرجى إدخال قيمة من 0 إلى 60 ثانية',
  },
  'TrainingApproval:validateTrainingType.error': {
    he: 'יש לבחור את סוג האימון',
    en: 'Choose the kind of workout',
    ar: 'يُرجى اختيار نوع التمرين',
  },
  'TrainingApproval:sendFormButtons.finishButton.text': {
    he: 'שליחה וסיום',
    en: 'Send and finish',
    ar: 'إرسال وإنهاء',
  },

  'trainings:approval.challengeNotMet': {
    he: 'האתגר לא הושלם',
    en: 'The challenge wasn’t met',
    ar: 'لم يُنجَز التحدي',
  },
  'trainings:approval.nothingEntered.challenge': {
    he: 'יש לסמן אם האתגר הושלם',
    en: 'Tick whether the challenge was met',
    ar: 'يُرجى تحديد ما إذا أُنجز التحدي',
  },
  'trainings:approval.nothingEntered.training': {
    he: 'יש להזין את אורך האימון, או לסמן מה לא בסדר',
    en: 'Enter how long the workout lasted, or tick what is wrong',
    ar: 'يُرجى إدخال مدة التمرين أو تحديد المشكلة',
  },
  'trainings:approval.getNew': { he: 'שליחה והבא', en: 'Send and next', ar: 'إرسال والتالي' },
  'trainings:approval.typeQuestion': { he: 'איזה אימון זה?', en: 'Which workout is it?', ar: 'ما نوع التمرين؟' },
  'trainings:approval.empty.title': {
    he: 'כל הסרטונים נבדקו',
    en: 'You’re all caught up',
    ar: 'تمت مراجعة كل الفيديوهات',
  },
  'trainings:approval.empty.description': {
    he: 'אין כרגע סרטונים שמחכים לאישור.',
    en: 'No videos are waiting for approval.',
    ar: 'لا توجد فيديوهات بانتظار الاعتماد.',
  },
  'trainings:approval.goHome': { he: 'למסך הבית', en: 'Back to home', ar: 'إلى الشاشة الرئيسية' },
} satisfies TextTable;
