import type { TextTable } from '../types';

export const merovaGoalTexts = {
  'HomeMerova:GoalReachedPopup.coinsEarned': {
    he: 'הרווחת {{coins}}',
    en: 'You earned {{coins}}',
    ar: 'ربحت {{coins}}',
  },

  'HomeMerova:GoalReachedPopupSleep.title.1': { he: 'איזו שינה טובה!', en: 'Well rested!', ar: 'نوم هانئ!' },
  'HomeMerova:GoalReachedPopupSleep.title.2': { he: 'הסוללות מלאות!', en: 'Fully recharged!', ar: 'طاقتك مكتملة!' },
  'HomeMerova:GoalReachedPopupSleep.description': {
    he: 'עמדת ביעד: {{dailyGoal:hours}} של שינה. הגוף שלך אומר תודה.',
    en: 'You met your goal of {{dailyGoal:hours}} of sleep. Your body says thank you.',
    ar: 'حققت هدفك: {{dailyGoal:hours}} من النوم. جسمك يشكرك.',
  },
  'HomeMerova:GoalReachedPopupSleep.button': { he: 'מעולה', en: 'Lovely', ar: 'رائع' },

  'HomeMerova:GoalReachedPopupIntenseActivity.title.1': { he: 'איזה כוח!', en: 'So strong!', ar: 'يا لها من قوة!' },
  'HomeMerova:GoalReachedPopupIntenseActivity.title.2': {
    he: 'הלב שלך מרוצה!',
    en: 'Your heart is happy!',
    ar: 'قلبك سعيد!',
  },
  'HomeMerova:GoalReachedPopupIntenseActivity.title.3': { he: 'אין עליך!', en: 'Unstoppable!', ar: 'لا شيء يوقفك!' },
  'HomeMerova:GoalReachedPopupIntenseActivity.description.1': {
    he: 'השלמת את יעד הפעילות המאומצת לשבוע הזה.',
    en: 'You’ve completed this week’s intense activity goal.',
    ar: 'أكملت هدف النشاط المكثّف لهذا الأسبوع.',
  },
  'HomeMerova:GoalReachedPopupIntenseActivity.description.2': {
    he: 'כל דקה של מאמץ מחזקת אותו, והיעד השבועי כבר מאחוריך.',
    en: 'Every minute of effort makes it stronger, and this week’s goal is done.',
    ar: 'كل دقيقة جهد تقوّيه، وهدف الأسبوع قد تحقق.',
  },
  'HomeMerova:GoalReachedPopupIntenseActivity.description.3': {
    he: 'היעד השבועי הושג. כל דקה נוספת היא בונוס לבריאות.',
    en: 'The weekly goal is yours. Every extra minute is a bonus for your health.',
    ar: 'تحقق الهدف الأسبوعي. كل دقيقة إضافية مكسب لصحتك.',
  },
  'HomeMerova:GoalReachedPopupIntenseActivity.button': { he: 'ממשיכים לזוז', en: 'Keep moving', ar: 'نواصل الحركة' },

  'HomeMerova:GoalReachedPopupWater.title.1': { he: 'לחיים!', en: 'Cheers!', ar: 'بالصحة والعافية!' },
  'HomeMerova:GoalReachedPopupWater.title.2': { he: 'איזו רעננות!', en: 'So refreshing!', ar: 'يا له من انتعاش!' },
  'HomeMerova:GoalReachedPopupWater.description': {
    he: {
      by: 'dailyGoal',
      one: 'עמדת ביעד: כוס מים אחת היום.',
      other: 'עמדת ביעד: {{dailyGoal}} כוסות מים היום.',
    },
    en: 'You met your goal of {{dailyGoal:glasses}} of water today.',
    ar: 'حققت هدفك اليوم: {{dailyGoal:glasses}} من الماء.',
  },
  'HomeMerova:GoalReachedPopupWater.button': { he: 'יופי', en: 'Great', ar: 'ممتاز' },

  'HomeMerova:GoalReachedPopupBmi.title.1': { he: 'המשקל עודכן!', en: 'Weight updated!', ar: 'تم تحديث الوزن!' },
  'HomeMerova:GoalReachedPopupBmi.title.2': { he: 'כל הכבוד על המעקב!', en: 'Nicely tracked!', ar: 'متابعة رائعة!' },
  'HomeMerova:GoalReachedPopupBmi.description': {
    he: 'שקילה אחת בשבוע עוזרת לראות את התמונה המלאה.',
    en: 'One weigh-in a week helps you see the bigger picture.',
    ar: 'قياس الوزن مرة في الأسبوع يساعد على رؤية الصورة كاملة.',
  },
  'HomeMerova:GoalReachedPopupBmi.button': { he: 'תודה', en: 'Thanks', ar: 'شكرًا' },

  'HomeMerova:GoalReachedPopupNutrition.title.1': { he: 'לבריאות!', en: 'To your health!', ar: 'صحتين!' },
  'HomeMerova:GoalReachedPopupNutrition.title.2': {
    he: 'יום שלם בצלחת!',
    en: 'A full food diary!',
    ar: 'يوم غذائي كامل!',
  },
  'HomeMerova:GoalReachedPopupNutrition.title.3': { he: 'טעים ובריא!', en: 'Tasty and healthy!', ar: 'لذيذ وصحي!' },
  'HomeMerova:GoalReachedPopupNutrition.description': {
    he: 'תיעדת יום שלם של ארוחות. ככה בונים הרגל.',
    en: 'You logged all the day’s meals. That’s how a habit is built.',
    ar: 'سجّلت وجبات يوم كامل. هكذا تُبنى العادة.',
  },
  'HomeMerova:GoalReachedPopupNutrition.coinsEarned.1': { he: 'לקינוח:', en: 'For dessert:', ar: 'وللتحلية:' },
  'HomeMerova:GoalReachedPopupNutrition.coinsEarned.2': {
    he: '{{coins:coins}}',
    en: '{{coins:coins}}',
    ar: '{{coins:coins}}',
  },
  'HomeMerova:GoalReachedPopupNutrition.button': { he: 'נהדר', en: 'Wonderful', ar: 'جميل' },

  'HomeMerova:GoalReachedPopupSteps.title.1': { he: 'כל הכבוד!', en: 'Well done!', ar: 'أحسنت!' },
  'HomeMerova:GoalReachedPopupSteps.title.2': { he: 'צעד אחר צעד!', en: 'Step by step!', ar: 'خطوة بعد خطوة!' },
  'HomeMerova:GoalReachedPopupSteps.title.3': { he: 'איזה קצב!', en: 'What a pace!', ar: 'يا لها من وتيرة!' },
  'HomeMerova:GoalReachedPopupSteps.title.4': { he: 'עשית את זה!', en: 'You did it!', ar: 'لقد نجحت!' },
  'HomeMerova:GoalReachedPopupSteps.description.today': {
    he: 'השלמת את יעד הצעדים של היום.',
    en: 'You’ve reached today’s steps goal.',
    ar: 'أكملت هدف الخطوات لهذا اليوم.',
  },
  'HomeMerova:GoalReachedPopupSteps.description.inDate': {
    he: 'השלמת את יעד הצעדים בתאריך {{date}}.',
    en: 'You reached your steps goal on {{date}}.',
    ar: 'أكملت هدف الخطوات بتاريخ {{date}}.',
  },
  'HomeMerova:GoalReachedPopupSteps.button.today': { he: 'גם מחר!', en: 'Again tomorrow!', ar: 'وغدًا أيضًا!' },
  'HomeMerova:GoalReachedPopupSteps.button.inDate': { he: 'גם היום!', en: 'Again today!', ar: 'واليوم أيضًا!' },

  'HomeMerova:GoalReachedPopupStepsWeekly.title.1': {
    he: 'שבוע של אלופים!',
    en: 'A champion’s week!',
    ar: 'أسبوع الأبطال!',
  },
  'HomeMerova:GoalReachedPopupStepsWeekly.description': {
    he: 'השלמת את יעד הצעדים השבועי. זה הישג ששווה לספר עליו.',
    en: 'You’ve reached your weekly steps goal. That’s worth sharing!',
    ar: 'أكملت هدف الخطوات الأسبوعي. إنجاز يستحق أن يُروى.',
  },
  'HomeMerova:GoalReachedPopupStepsWeekly.description.earlierWeek': {
    he: 'השלמת את יעד הצעדים של אחד השבועות הקודמים. זה הישג ששווה לספר עליו.',
    en: 'You reached the steps goal of an earlier week. That’s worth sharing!',
    ar: 'أكملت هدف الخطوات في أحد الأسابيع السابقة. إنجاز يستحق أن يُروى.',
  },
  'HomeMerova:GoalReachedPopupStepsWeekly.button': {
    he: 'לשיתוף ההישג',
    en: 'Share my achievement',
    ar: 'مشاركة الإنجاز',
  },
  'HomeMerova:GoalReachedPopupStepsWeekly.closeButton': { he: 'איזה כיף', en: 'Hooray', ar: 'يا للروعة' },
  'HomeMerova:GoalReachedPopupStepsWeekly.clappingButtonText': {
    he: 'עוד מחיאות כפיים',
    en: 'More applause, please',
    ar: 'مزيد من التصفيق',
  },
} satisfies TextTable;
