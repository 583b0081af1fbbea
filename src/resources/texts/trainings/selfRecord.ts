/*
 * Contains the Hebrew, English and Arabic wording for filming a workout or challenge, sending the
 * video to a trainer and earning coins once it is approved. The texts follow that path: choosing
 * what to film, seeing how many tries remain, allowing the camera and microphone, recording, and
 * learning whether the video was sent. Sending and earning are worded as separate events, since
 * coins depend on a trainer's approval. Limits are phrased in two ways, as tries for a challenge
 * and as videos within recent days for a free workout, so the two sets of fragments are not
 * interchangeable.
 */
import type { TextTable } from '../types';

/**
 * The triesLeft fragments read in order 1, 2, 3: with userTries 2, totalTries 5 and time 7, the
 * free workout gives "You've sent", "2 of 5", "videos in the last 7 days". Its third part has
 * forms chosen by time; at 1 English drops the number and says "in the last day", and Hebrew has a
 * further form for two. Challenges use done, oneTry or manyTries when no partial count is needed.
 * Do not map workout types by position: option3 is aerobic and option4 is HIIT, while the
 * Trainings titles list HIIT first. Keep noCallenges spelled as it is, because lookups depend on
 * it.
 */
export const selfRecordTexts = {
  'TrainingSelfRecordNew:TopBar.text': { he: 'צילום אימון', en: 'Film a workout', ar: 'تصوير تمرين' },
  'TrainingSelfRecordNew:HowItWorks.text1.training': { he: 'בוחרים אימון', en: 'Pick a workout', ar: 'اختيار تمرين' },
  'TrainingSelfRecordNew:HowItWorks.text1.challenge': {
    he: 'בוחרים אתגר',
    en: 'Pick a challenge',
    ar: 'اختيار تحدٍّ',
  },
  'TrainingSelfRecordNew:HowItWorks.text2': { he: 'מצלמים ושולחים', en: 'Film and send it', ar: 'تصوير وإرسال' },
  'TrainingSelfRecordNew:HowItWorks.text3': { he: 'מרוויחים מטבעות', en: 'Earn your coins', ar: 'كسب العملات' },
  'TrainingSelfRecordNew:Challenges.header.titleOneChallenge': {
    he: 'האתגר ל־{{time}} הימים הקרובים',
    en: 'Your {{time}}-day challenge',
    ar: 'التحدي للأيام القادمة ({{time}})',
  },
  'TrainingSelfRecordNew:Challenges.header.titleManyChallenges': {
    he: 'האתגרים ל־{{time}} הימים הקרובים',
    en: 'Your {{time}}-day challenges',
    ar: 'تحديات الأيام الـ{{time}} القادمة',
  },
  'TrainingSelfRecordNew:Challenges.triesDescription.done': {
    he: 'כל הניסיונות נשלחו',
    en: 'All tries sent',
    ar: 'أُرسلت كل المحاولات',
  },
  'TrainingSelfRecordNew:Challenges.triesDescription.oneTry': {
    he: 'יש ניסיון אחד',
    en: 'You have one try',
    ar: 'لديك محاولة واحدة',
  },
  'TrainingSelfRecordNew:Challenges.triesDescription.manyTries': {
    he: 'יש {{totalTries:tries}}',
    en: 'You have {{totalTries:tries}}',
    ar: 'لديك {{totalTries:tries}}',
  },
  'TrainingSelfRecordNew:Challenges.triesDescription.triesLeft1': { he: 'ניצלת', en: 'You’ve used', ar: 'استخدمت' },
  'TrainingSelfRecordNew:Challenges.triesDescription.triesLeft2': {
    he: '{{userTries}} מתוך {{totalTries}}',
    en: '{{userTries}} of {{totalTries}}',
    ar: '{{userTries}} من {{totalTries}}',
  },
  'TrainingSelfRecordNew:Challenges.triesDescription.triesLeft3': { he: 'ניסיונות', en: 'tries', ar: 'محاولات' },
  'TrainingSelfRecordNew:Challenges.rewardDescription': {
    he: '{{coins}} לסרטון מאושר',
    en: 'approved video',
    ar: '{{coins}} لكل فيديو معتمد',
  },
  'TrainingSelfRecordNew:Challenges.noCallenges.header': {
    he: 'אין אתגרים כרגע',
    en: 'No challenges right now',
    ar: 'لا توجد تحديات الآن',
  },
  'TrainingSelfRecordNew:Challenges.noCallenges.description1': {
    he: 'המאמנים כבר מכינים את האתגר הבא.',
    en: 'Our trainers are planning the next one.',
    ar: 'مدرّبونا يحضّرون التحدي التالي.',
  },
  'TrainingSelfRecordNew:Challenges.noCallenges.description2': {
    he: 'שווה לחזור בקרוב!',
    en: 'Check back soon!',
    ar: 'نلتقي قريبًا!',
  },
  'TrainingSelfRecordNew:Trainings.header': { he: 'אימון חופשי', en: 'Your own workout', ar: 'تمرين حر' },
  'TrainingSelfRecordNew:Trainings.triesDescription.triesLeft1': { he: 'שלחת', en: 'You’ve sent', ar: 'أرسلت' },
  'TrainingSelfRecordNew:Trainings.triesDescription.triesLeft2': {
    he: '{{userTries}} מתוך {{totalTries}}',
    en: '{{userTries}} of {{totalTries}}',
    ar: '{{userTries}} من {{totalTries}}',
  },
  'TrainingSelfRecordNew:Trainings.triesDescription.triesLeft3': {
    he: {
      by: 'time',
      one: 'סרטונים ביום האחרון',
      two: 'סרטונים ביומיים האחרונים',
      other: 'סרטונים ב־{{time}} הימים האחרונים',
    },
    en: { by: 'time', one: 'videos in the last day', other: 'videos in the last {{time}} days' },
    ar: 'فيديوهات في آخر {{time:of days}}',
  },
  'TrainingSelfRecordNew:Trainings.rewardDescription': {
    he: '{{coins}} לכל דקה',
    en: 'approved minute',
    ar: '{{coins}} لكل دقيقة',
  },
  'TrainingSelfRecordNew:Trainings.strengthTitle': { he: 'כוח', en: 'Strength', ar: 'قوة' },
  'TrainingSelfRecordNew:Trainings.flexibilityTitle': { he: 'גמישות', en: 'Flexibility', ar: 'مرونة' },
  'TrainingSelfRecordNew:Trainings.hiitTitle': { he: 'אינטרוולים', en: 'HIIT', ar: 'تمارين متقطعة' },
  'TrainingSelfRecordNew:Trainings.aerobicTitle': { he: 'אירובי', en: 'Aerobic', ar: 'تمارين هوائية' },
  'TrainingSelfRecordNew:RecordSelectionPopup.maxVideoLengthDescription': {
    he: 'אורך הסרטון: עד {{maxVideoLength:seconds}}',
    en: 'Video length: up to {{maxVideoLength:seconds}}',
    ar: 'مدة الفيديو: حتى {{maxVideoLength:of seconds}}',
  },
  'TrainingSelfRecordNew:StartRecordingVideoPopup.title': {
    he: 'מוכנים לצלם?',
    en: 'Ready to film?',
    ar: 'هل نبدأ التصوير؟',
  },
  'TrainingSelfRecordNew:StartRecordingVideoPopup.description1': {
    he: 'מעמידים את הטלפון כך שכל הגוף בתמונה.',
    en: 'Stand your phone where it sees your whole body.',
    ar: 'نضع الهاتف بحيث يظهر الجسم كله.',
  },
  'TrainingSelfRecordNew:StartRecordingVideoPopup.description2': {
    he: 'הסרטון נשלח למאמן מיד בסוף הצילום.',
    en: 'The video goes to a trainer as soon as you stop.',
    ar: 'يُرسَل الفيديو إلى المدرّب فور انتهاء التصوير.',
  },
  'TrainingSelfRecordNew:StartRecordingVideoPopup.button': {
    he: 'מתחילים לצלם',
    en: 'Start filming',
    ar: 'بدء التصوير',
  },
  'TrainingSelfRecordNew:VideoSentPopup.title': { he: 'הסרטון נשלח!', en: 'Video sent!', ar: 'تم إرسال الفيديو!' },
  'TrainingSelfRecordNew:VideoSentPopup.description': {
    he: 'כל הכבוד! המטבעות יגיעו ברגע שמאמן יאשר אותו.',
    en: 'Well done! Your coins arrive once a trainer approves it.',
    ar: 'أحسنت! ستصلك العملات فور اعتماد المدرّب له.',
  },
  'TrainingSelfRecordNew:VideoSentPopup.button': { he: 'מעולה', en: 'Great', ar: 'رائع' },
  'TrainingSelfRecordNew:FailedSendingVideoPopup.title': {
    he: 'הסרטון לא נשלח',
    en: 'The video wasn’t sent',
    ar: 'لم يُرسَل الفيديو',
  },
  'TrainingSelfRecordNew:FailedSendingVideoPopup.description': {
    he: 'משהו השתבש בדרך. כדאי לבדוק את החיבור ולצלם שוב.',
    en: 'Something went wrong on the way. Check your connection and film it again.',
    ar: 'حدث خطأ أثناء الإرسال. يُرجى التحقق من الاتصال والتصوير مجددًا.',
  },
  'TrainingSelfRecordNew:FailedSendingVideoPopup.button': { he: 'סגירה', en: 'Close', ar: 'إغلاق' },

  'TrainingSelfRecord:TopBar.text': {
    he: 'מתאמנים עם {{segmentName}}',
    en: 'Train with {{segmentName}}',
    ar: 'نتمرّن مع {{segmentName}}',
  },
  'TrainingSelfRecord:TrainingOptions.option1': { he: 'אימון כוח', en: 'Strength', ar: 'تمرين قوة' },
  'TrainingSelfRecord:TrainingOptions.option2': { he: 'אימון גמישות', en: 'Flexibility', ar: 'تمرين مرونة' },
  'TrainingSelfRecord:TrainingOptions.option3': { he: 'אימון אירובי', en: 'Aerobic', ar: 'تمرين هوائي' },
  'TrainingSelfRecord:TrainingOptions.option4': { he: 'אימון אינטרוולים', en: 'HIIT', ar: 'تمرين متقطع' },
  'TrainingSelfRecord:CoinsWorth.coins': { he: '{{coins:coins}}', en: '{{coins:coins}}', ar: '{{coins:coins}}' },
  'TrainingSelfRecord:CoinsWorth.minuteInVideo': { he: 'לדקה', en: 'a minute', ar: 'للدقيقة' },

  'training:videoSentModal.title': {
    he: 'הסרטון בדרך למאמן',
    en: 'Your video is on its way',
    ar: 'الفيديو في طريقه إلى المدرّب',
  },
  'training:videoSentModal.body': {
    he: 'על כל דקה שתאושר יתווספו לך מטבעות.',
    en: 'You’ll get coins for every minute that is approved.',
    ar: 'كل دقيقة تُعتمد تمنحك عملات.',
  },
  'training:videoSentModal.button': { he: 'תודה', en: 'Thanks', ar: 'شكرًا' },

  'TrainingOptions:TopBar.text': {
    he: 'האימונים של {{segmentName}}',
    en: '{{segmentName}} workouts',
    ar: 'تمارين {{segmentName}}',
  },
  'TrainingOptions:trainingRecordedByUserSection.title': {
    he: 'מצלמים אימון',
    en: 'Film your workout',
    ar: 'تصوير تمرينك',
  },
  'TrainingOptions:trainingVideosSection.title': { he: 'ספריית האימונים', en: 'Workout library', ar: 'مكتبة التمارين' },

  'trainings:description.strength': {
    he: 'סקוואטים, שכיבות סמיכה, משקולות או גומיות: כל תרגיל שמאמץ את השרירים.',
    en: 'Squats, push-ups, weights or bands: anything that makes your muscles work.',
    ar: 'قرفصاء، ضغط، أوزان أو أربطة: كل تمرين يشغّل العضلات.',
  },
  'trainings:description.flexibility': {
    he: 'מתיחות, יוגה או פילאטיס, בתנועה איטית ומבוקרת.',
    en: 'Stretches, yoga or Pilates, in slow and steady moves.',
    ar: 'إطالة، يوغا أو بيلاتس، بحركات بطيئة وثابتة.',
  },
  'trainings:description.hiit': {
    he: 'מקטעים קצרים של מאמץ מלא, עם מנוחות קצרות ביניהם.',
    en: 'Short bursts of full effort, with short rests in between.',
    ar: 'فترات قصيرة من الجهد الكامل تتخللها استراحات قصيرة.',
  },
  'trainings:description.aerobic': {
    he: 'ריצה במקום, ריקוד או קפיצה בחבל: כל מה שמעלה את הדופק.',
    en: 'Jogging on the spot, dancing or skipping: whatever raises your pulse.',
    ar: 'جري في المكان، رقص أو قفز بالحبل: كل ما يرفع النبض.',
  },
  'trainings:options.earnCoins': { he: 'מתאמנים ומרוויחים', en: 'Train and earn', ar: 'التمرّن والكسب' },
  'trainings:unnamedVideo': { he: 'סרטון אימון', en: 'Workout video', ar: 'فيديو تمرين' },
  'trainings:recordSelection.button': { he: 'יוצאים לדרך', en: 'Let’s go', ar: 'هيا بنا' },
  'trainings:checkFailed': {
    he: 'לא הצלחנו לבדוק כמה ניסיונות נשארו. כדאי לנסות שוב.',
    en: 'We couldn’t check your tries. Please try again.',
    ar: 'تعذّر التحقق من محاولاتك. يُرجى المحاولة مجددًا.',
  },
  'trainings:maxRecordings.title': {
    he: 'הניסיונות נגמרו בינתיים',
    en: 'No tries left for now',
    ar: 'انتهت المحاولات حاليًا',
  },
  'trainings:maxRecordings.description': {
    he: 'שלחת את כל הסרטונים לתקופה הזו. זה הזמן לנוח, ובקרוב אפשר יהיה לצלם שוב.',
    en: 'You’ve sent all the videos for this period. Take a rest, and film again soon.',
    ar: 'وصلت كل فيديوهات هذه الفترة. وقت الراحة، وقريبًا يمكنك التصوير مجددًا.',
  },
  'trainings:cameraDenied.title': { he: 'צריך גישה למצלמה', en: 'We need the camera', ar: 'نحتاج إلى الكاميرا' },
  'trainings:cameraDenied.description': {
    he: 'כדי לצלם אימון, יש לאשר בהגדרות גישה למצלמה ולמיקרופון.',
    en: 'To film a workout, allow the camera and the microphone in your phone’s settings.',
    ar: 'لتصوير تمرين، يجب السماح باستخدام الكاميرا والميكروفون في الإعدادات.',
  },
  'trainings:cameraDenied.button': { he: 'להגדרות', en: 'Open settings', ar: 'فتح الإعدادات' },
  'trainings:recorder.title': { he: 'מצלמה', en: 'Camera', ar: 'الكاميرا' },
  'trainings:recorder.start': { he: 'הקלטה', en: 'Record', ar: 'تسجيل' },
  'trainings:recorder.stop': { he: 'עצירה ושליחה', en: 'Stop and send', ar: 'إيقاف وإرسال' },
  'trainings:recorder.sending': { he: 'שולחים את הסרטון…', en: 'Sending your video…', ar: 'جارٍ إرسال الفيديو…' },
  'trainings:recorder.cancel': { he: 'ביטול', en: 'Cancel', ar: 'إلغاء' },
  'trainings:howItWorks.title': { he: 'איך זה עובד?', en: 'How it works', ar: 'كيف يعمل؟' },
  'trainings:howItWorks.film': {
    he: 'בוחרים סוג אימון ומצלמים אותו',
    en: 'Pick a workout and film yourself',
    ar: 'نختار تمرينًا ونصوّر أنفسنا',
  },
  'trainings:howItWorks.check': {
    he: 'מאמן צופה בסרטון ומאשר',
    en: 'A trainer watches and approves it',
    ar: 'يشاهد المدرّب الفيديو ويعتمده',
  },
  'trainings:howItWorks.earn': {
    he: 'כל דקה שאושרה שווה מטבעות',
    en: 'Every approved minute earns coins',
    ar: 'كل دقيقة معتمدة تُكسبك عملات',
  },
  'trainings:recordedVideos.title': { he: 'הסרטונים ששלחת', en: 'Videos you’ve sent', ar: 'الفيديوهات التي أرسلتها' },
  'trainings:recordedVideos.none': {
    he: 'הסרטון הראשון שלך יופיע כאן.',
    en: 'Your first video will show up here.',
    ar: 'سيظهر أول فيديو لك هنا.',
  },
  'trainings:back': { he: 'חזרה לאפשרויות האימון', en: 'Back to workout options', ar: 'العودة إلى خيارات التمرين' },
} satisfies TextTable;
