/*
 * Contains the three-language script of a guided home-screen tour: an introduction, six numbered
 * steps and the button labels that move it along. The steps tell one story in order, from counted
 * steps, to swiping them into coins, to where the coins gather, then the daily goal circle, the
 * cards and the menu. Two places have alternatives: an introduction that leaves out coins, and a
 * second step for a user with no steps to convert. No text has a placeholder, so a chosen string
 * can be shown as it stands.
 */
import type { TextTable } from '../types';

/**
 * step2.text names the button to press, so its quoted word must match the next label: "הבא",
 * "Next" and "التالي" appear in both, and renaming the button means editing both. It also promises
 * a demonstration after the tap, which noSteps avoids by speaking of the next walk instead.
 * step3.text and step3.text1 hold identical wording under separate keys; text1 is continued by
 * text2, so a change to one usually belongs in the other. Words such as "here at the top" and "in
 * the menu" describe screen positions and become false if the layout moves. Line breaks are set
 * per language: step1 has one in Hebrew only.
 */
export const orgHomeTourTexts = {
  'SelfService:homeScreenAppTour.introScreen.heading': { he: 'ברוכים הבאים!', en: 'Welcome!', ar: 'أهلًا بك!' },
  'SelfService:homeScreenAppTour.introScreen.description': {
    he: 'כאן כל צעד שווה מטבעות, והמטבעות הופכים להטבות מהארגון שלך.',
    en: 'Here every step earns coins, and the coins buy offers from your organisation.',
    ar: 'هنا كل خطوة تكسبك عملات، والعملات تتحول إلى عروض من مؤسستك.',
  },
  'SelfService:homeScreenAppTour.introScreen.description.featuresOnly': {
    he: 'כאן זזים ביחד: תחרויות, אימונים ותכנים לחיים בריאים יותר.',
    en: 'Here we move together, with competitions, workouts and ideas for a healthier life.',
    ar: 'هنا نتحرك معًا: مسابقات وتمارين ومحتوى لحياة أكثر صحة.',
  },
  'SelfService:homeScreenAppTour.introScreen.bubble1': { he: 'סיור קצר?', en: 'A quick tour?', ar: 'جولة سريعة؟' },
  'SelfService:homeScreenAppTour.introScreen.bubble2': {
    he: 'זה ייקח רק דקה',
    en: 'It takes a minute',
    ar: 'دقيقة واحدة فقط',
  },
  'SelfService:homeScreenAppTour.introScreen.ok': { he: 'יאללה', en: 'OK', ar: 'حسنًا' },

  'SelfService:homeScreenAppTour.step1.text': {
    he: 'הטלפון סופר את הצעדים שלך,\nוהם מחכים לך כאן.',
    en: 'Your phone counts your steps, and they wait for you right here.',
    ar: 'هاتفك يعدّ خطواتك، وهي تنتظرك هنا.',
  },
  'SelfService:homeScreenAppTour.step2.text': {
    he: 'החלקה אחת הופכת צעדים למטבעות.\nלחיצה על ״הבא״ תראה איך!',
    en: 'One swipe turns steps into coins.\nTap Next and watch!',
    ar: 'سحبة واحدة تحوّل الخطوات إلى عملات.\nالضغط على «التالي» يُظهر ذلك!',
  },
  'SelfService:homeScreenAppTour.step2.noSteps': {
    he: 'אחרי ההליכה הבאה, החלקה אחת כאן תהפוך את הצעדים למטבעות.',
    en: 'After your next walk, one swipe here turns the steps into coins.',
    ar: 'بعد مشيتك القادمة، سحبة واحدة هنا تحوّل الخطوات إلى عملات.',
  },
  'SelfService:homeScreenAppTour.step3.text': {
    he: 'המטבעות שלך נאספים כאן למעלה.',
    en: 'Your coins add up here at the top.',
    ar: 'عملاتك تتجمع هنا في الأعلى.',
  },
  'SelfService:homeScreenAppTour.step3.text1': {
    he: 'המטבעות שלך נאספים כאן למעלה.',
    en: 'Your coins add up here at the top.',
    ar: 'عملاتك تتجمع هنا في الأعلى.',
  },
  'SelfService:homeScreenAppTour.step3.text2': {
    he: 'בכל יום אפשר להמיר עוד צעדים.',
    en: 'Come back every day for more.',
    ar: 'كل يوم يمكن تحويل المزيد من الخطوات.',
  },
  'SelfService:homeScreenAppTour.step4.text1': {
    he: 'המעגל מתמלא ככל שמתקרבים ליעד היומי.',
    en: 'The circle fills as you near your daily goal.',
    ar: 'تمتلئ الدائرة كلما اقتربت من الهدف اليومي.',
  },
  'SelfService:homeScreenAppTour.step4.text2': {
    he: 'סוגרים אותו ומקבלים מטבעות בונוס.',
    en: 'Close it to earn bonus coins.',
    ar: 'إكمالها يمنحك عملات إضافية.',
  },
  'SelfService:homeScreenAppTour.step5.text': {
    he: 'מדפדפים בכרטיסים ומגלים תחרויות, אימונים וכתבות.',
    en: 'Swipe the cards for competitions, workouts and articles.',
    ar: 'تصفّح البطاقات يكشف المسابقات والتمارين والمقالات.',
  },
  'SelfService:homeScreenAppTour.step6.text': {
    he: 'כל השאר מחכה בתפריט.\nזהו, אפשר לצאת לדרך!',
    en: 'Everything else is in the menu.\nYou’re all set!',
    ar: 'كل ما تبقّى في القائمة. كل شيء جاهز!',
  },
  'SelfService:homeScreenAppTour.next': { he: 'הבא', en: 'Next', ar: 'التالي' },
  'SelfService:homeScreenAppTour.go': { he: 'קדימה', en: 'Go!', ar: 'هيا!' },
} satisfies TextTable;
