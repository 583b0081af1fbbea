/*
 * Holds the Hebrew, English and Arabic wording for BMI: the weight band names, the spoken form of
 * the scale, the calculator form and the results screen with its coin banner. It is pure data with
 * no logic: code elsewhere picks an entry by key, picks a language inside it and puts values in
 * place of the double-braced placeholders. Some entries feed others, since a band name is itself
 * the value for the band placeholder in the spoken scale text. The form texts come first and the
 * results texts after them, in the order in which a person meets them.
 */
import type { TextTable } from '../types';

/**
 * Because satisfies checks the shape without widening the type, the exact keys stay known to the
 * compiler. With bmi 22.5 and the healthy band, the scale reads "A BMI of 22.5: Healthy", so take
 * the band name from the same language. Height, weight and birth year have separate messages for
 * missing and for wrong input, while gender has just the missing one. The ranges 50 to 250 cm and
 * 15 to 500 kg are plain words that enforce nothing, so keep them equal to the limits the form
 * applies. Banner middle and bottom texts pair up by their last key part, firstTimeInsertBMI or
 * improveBMIResult.
 */
export const bmiTexts = {
  /** @provisional Sleep and health advice */
  'bmi:band.under': { he: 'תת־משקל', en: 'Underweight', ar: 'نقص وزن' },
  /** @provisional Sleep and health advice */
  'bmi:band.healthy': { he: 'משקל תקין', en: 'Healthy', ar: 'وزن سليم' },
  /** @provisional Sleep and health advice */
  'bmi:band.over': { he: 'עודף משקל', en: 'Overweight', ar: 'زيادة وزن' },
  /** @provisional Sleep and health advice */
  'bmi:band.obese': { he: 'השמנה', en: 'Obese', ar: 'سمنة' },
  'bmi:scale.spoken': {
    he: 'BMI של {{bmi}}: {{band}}',
    en: 'A BMI of {{bmi}}: {{band}}',
    ar: 'مؤشر كتلة الجسم {{bmi}}: {{band}}',
  },
  'bmi:scale.empty': { he: 'סולם ה־BMI', en: 'The BMI scale', ar: 'مقياس مؤشر كتلة الجسم' },

  'BMICalculator:inputScreen:topBar': { he: 'מחשבון BMI', en: 'BMI calculator', ar: 'حاسبة مؤشر كتلة الجسم' },
  'BMICalculator:inputScreen:description': {
    he: 'כמה פרטים קצרים, ונבדוק אם המשקל שלך מתאים לגובה.',
    en: 'A few quick details, and we’ll see how your weight fits your height.',
    ar: 'بضعة تفاصيل سريعة لنعرف مدى تناسب وزنك مع طولك.',
  },
  'BMICalculator:inputScreen:height': { he: 'גובה (ס״מ)', en: 'Height (cm)', ar: 'الطول (سم)' },
  'BMICalculator:inputScreen:weight': { he: 'משקל (ק״ג)', en: 'Weight (kg)', ar: 'الوزن (كغم)' },
  'BMICalculator:inputScreen:birthYear': { he: 'שנת לידה', en: 'Year of birth', ar: 'سنة الميلاد' },
  'BMICalculator:inputScreen:gender': { he: 'מגדר', en: 'Gender', ar: 'الجنس' },
  'BMICalculator:inputScreen:female': { he: 'אישה', en: 'Woman', ar: 'امرأة' },
  'BMICalculator:inputScreen:male': { he: 'גבר', en: 'Man', ar: 'رجل' },
  'BMICalculator:inputScreen:button': { he: 'חישוב ה־BMI שלי', en: 'Calculate my BMI', ar: 'حساب المؤشر' },
  'BMICalculator:inputScreen:failed': {
    he: 'לא הצלחנו לשמור את הנתונים. כדאי לנסות שוב.',
    en: 'We couldn’t save your details. Please try again.',
    ar: 'لم نتمكن من حفظ بياناتك. يُرجى المحاولة مجددًا.',
  },
  'BMICalculator:inputScreen:errorMessageHeight': {
    he: 'יש להזין גובה',
    en: 'Enter your height',
    ar: 'يُرجى إدخال الطول',
  },
  'BMICalculator:inputScreen:errorMessageHeightWrong': {
    he: 'יש להזין גובה בין 50 ל־250 ס״מ',
    en: 'Enter a height from 50 to 250 cm',
    ar: 'يُرجى إدخال طول بين 50 و250 سم',
  },
  'BMICalculator:inputScreen:errorMessageWeight': {
    he: 'יש להזין משקל',
    en: 'Enter your weight',
    ar: 'يُرجى إدخال الوزن',
  },
  'BMICalculator:inputScreen:errorMessageWeightWrong': {
    he: 'יש להזין משקל בין 15 ל־500 ק״ג',
    en: 'Enter a weight from 15 to 500 kg',
    ar: 'يُرجى إدخال وزن بين 15 و500 كغم',
  },
  'BMICalculator:inputScreen:errorMessageGender': {
    he: 'יש לבחור מגדר',
    en: 'Choose your gender',
    ar: 'يُرجى اختيار الجنس',
  },
  'BMICalculator:inputScreen:errorMessageBirthYear': {
    he: 'יש להזין שנת לידה',
    en: 'Enter your year of birth',
    ar: 'يُرجى إدخال سنة الميلاد',
  },
  'BMICalculator:inputScreen:errorMessageBirthYearWrong': {
    he: 'שנת הלידה אינה תקינה',
    en: 'That year of birth doesn’t look right',
    ar: 'سنة الميلاد غير صحيحة',
  },

  'BmiResults:topbar.title': { he: 'תוצאות BMI', en: 'BMI results', ar: 'نتائج مؤشر كتلة الجسم' },
  'BmiResults:yourBmi': { he: 'ה־BMI שלך', en: 'Your BMI', ar: 'مؤشر كتلة جسمك' },
  'BmiResults:history.title': { he: 'ההתקדמות שלך', en: 'Your progress', ar: 'تقدّمك' },
  'BmiResults:empty.title': { he: 'הגרף שלך בדרך', en: 'Your chart is on its way', ar: 'رسمك البياني في الطريق' },
  'BmiResults:empty.description': {
    he: 'אחרי שתי מדידות שבועיות יופיע כאן השינוי לאורך זמן.',
    en: 'After two weekly measurements, your trend will show up here.',
    ar: 'بعد قياسين أسبوعيين سيظهر هنا التغيّر مع الوقت.',
  },
  'BmiResults:periodsButtonGroup.lastQuater.text': { he: '3 חודשים', en: '3 months', ar: '3 أشهر' },
  'BmiResults:periodsButtonGroup.lastYear.text': { he: 'שנה', en: 'Year', ar: 'سنة' },
  'BmiResults:periodsButtonGroup.all.text': { he: 'הכול', en: 'All time', ar: 'الكل' },
  'BmiResults:banner.title': { he: 'כל הכבוד!', en: 'Well done!', ar: 'أحسنت!' },
  'BmiResults:banner.textMiddle.firstTimeInsertBMI': {
    he: 'מדידה היא הצעד הראשון לשינוי.',
    en: 'Measuring is the first step to change.',
    ar: 'القياس هو الخطوة الأولى نحو التغيير.',
  },
  'BmiResults:banner.textMiddle.improveBMIResult': {
    he: 'ה־BMI שלך השתפר מאז המדידה הקודמת.',
    en: 'Your BMI has improved since last time.',
    ar: 'تحسّن مؤشرك منذ القياس السابق.',
  },
  'BmiResults:banner.textBottom.firstTimeInsertBMI': {
    he: '{{coins:coins}} במתנה',
    en: '{{coins:coins}}, on us',
    ar: '{{coins:coins}} هدية لك',
  },
  'BmiResults:banner.textBottom.improveBMIResult': {
    he: 'הרווחת {{coins:coins}}',
    en: 'You earned {{coins:coins}}',
    ar: 'ربحت {{coins:of coins}}',
  },
  'BmiResults:banner.text.closeButton': { he: 'תודה', en: 'Thanks', ar: 'شكرًا' },
} satisfies TextTable;
