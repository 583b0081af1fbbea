import type { TextTable } from '../types';

export const nutritionTexts = {
  'HomeMerova:nutritionCard.title': { he: 'תזונה', en: 'Nutrition', ar: 'التغذية' },
  'HomeMerova:nutritionCard.coinsText1': { he: 'דיווח על כל הארוחות', en: 'Log every meal', ar: 'تسجيل كل الوجبات' },
  'HomeMerova:nutritionCard.coinsText2': { he: '=', en: '=', ar: '=' },
  'HomeMerova:nutritionCard.subtitle.text1': { he: 'דיווחת על ', en: 'You logged ', ar: 'سجّلت ' },
  'HomeMerova:nutritionCard.subtitle.text2': {
    he: '{{mealsSubmitted}} מתוך ',
    en: '{{mealsSubmitted}} of ',
    ar: '{{mealsSubmitted}} من ',
  },
  'HomeMerova:nutritionCard.subtitle.text3': {
    he: '{{mealsToSubmit}}',
    en: '{{mealsToSubmit}}',
    ar: '{{mealsToSubmit}}',
  },
  'HomeMerova:nutritionCard.subtitle.text4': { he: ' ארוחות', en: ' meals', ar: ' وجبات' },
  'HomeMerova:nutritionCard.mealTypeTitle.breakfast': { he: 'ארוחת בוקר', en: 'Breakfast', ar: 'الفطور' },
  'HomeMerova:nutritionCard.mealTypeTitle.lunch': { he: 'ארוחת צהריים', en: 'Lunch', ar: 'الغداء' },
  'HomeMerova:nutritionCard.mealTypeTitle.dinner': { he: 'ארוחת ערב', en: 'Dinner', ar: 'العشاء' },
  'HomeMerova:nutritionCard.mealSaved': { he: 'הארוחה נרשמה', en: 'Logged', ar: 'تم التسجيل' },
  'HomeMerova:nutritionCard.mealType.submit': { he: 'כן, לשמור', en: 'Yes, save it', ar: 'نعم، حفظ' },
  'HomeMerova:nutritionCard.mealComponent.textBottom': {
    he: 'מה כדאי לשים בצלחת?',
    en: 'What belongs on my plate?',
    ar: 'ماذا أضع في طبقي؟',
  },
  'HomeMerova:nutritionCard.balancePlate': { he: 'הצלחת המאוזנת', en: 'A balanced plate', ar: 'الطبق المتوازن' },
  'HomeMerova:nutritionCard.bottom': {
    he: 'היום כמעט נגמר. השלמת הארוחות החסרות תזכה אותך במטבעות.',
    en: 'The day is nearly over. Log the missing meals to earn your coins.',
    ar: 'أوشك اليوم على الانتهاء. تسجيل الوجبات الناقصة يمنحك العملات.',
  },
  'HomeMerova:nutritionCard.toast.breakfast': {
    he: 'אפשר לדווח על ארוחת הבוקר החל מ־04:00',
    en: 'Breakfast can be logged from 04:00',
    ar: 'يمكن تسجيل الفطور ابتداءً من 04:00',
  },
  'HomeMerova:nutritionCard.toast.lunch': {
    he: 'אפשר לדווח על ארוחת הצהריים החל מ־12:00',
    en: 'Lunch can be logged from 12:00',
    ar: 'يمكن تسجيل الغداء ابتداءً من 12:00',
  },
  'HomeMerova:nutritionCard.toast.dinner': {
    he: 'אפשר לדווח על ארוחת הערב החל מ־18:00',
    en: 'Dinner can be logged from 18:00',
    ar: 'يمكن تسجيل العشاء ابتداءً من 18:00',
  },
  'HomeMerova:nutritionCard.portion.add': {
    he: 'הוספת מנת {{name}}',
    en: 'Add a portion of {{name}}',
    ar: 'إضافة حصة {{name}}',
  },
  'HomeMerova:nutritionCard.portion.remove': {
    he: 'הסרת מנת {{name}}',
    en: 'Remove a portion of {{name}}',
    ar: 'إزالة حصة {{name}}',
  },
  'HomeMerova:nutritionCard.chartButtonLabel.proteins': { he: 'חלבונים', en: 'Protein', ar: 'بروتينات' },
  'HomeMerova:nutritionCard.chartButtonLabel.vegetables': { he: 'ירקות', en: 'Veggies', ar: 'خضار' },
  'HomeMerova:nutritionCard.chartButtonLabel.carbs': { he: 'פחמימות', en: 'Carbs', ar: 'نشويات' },
  'HomeMerova:nutritionCard.chartButtonLabel.fruits': { he: 'פירות', en: 'Fruit', ar: 'فواكه' },
  /** @provisional Nutrition advice */
  'HomeMerova:nutritionCard.chartButtonPopoverText.proteins': {
    he: 'ביצים, דגים, עוף, מוצרי חלב, קטניות וטופו. מנה היא בערך בגודל כף היד.',
    en: 'Eggs, fish, chicken, dairy, pulses and tofu. A portion is about the size of your palm.',
    ar: 'البيض والسمك والدجاج والألبان والبقوليات والتوفو. الحصة بحجم راحة اليد تقريبًا.',
  },
  /** @provisional Nutrition advice */
  'HomeMerova:nutritionCard.chartButtonPopoverText.vegetables': {
    he: 'טריים, מבושלים או אפויים, ובכמה שיותר צבעים. מנה היא ירק בינוני או כוס ירקות חתוכים.',
    en: 'Fresh, cooked or roasted, in as many colours as you can. A portion is one vegetable or a cup, chopped.',
    ar: 'طازجة أو مطبوخة أو مشوية، وبأكبر عدد من الألوان. الحصة حبة متوسطة أو كوب خضار مقطعة.',
  },
  /** @provisional Nutrition advice */
  'HomeMerova:nutritionCard.chartButtonPopoverText.carbs': {
    he: 'לחם, אורז, פסטה, תפוחי אדמה ודגנים. מנה היא פרוסת לחם או חצי כוס דגן מבושל.',
    en: 'Bread, rice, pasta, potatoes and grains. A portion is a slice of bread or half a cup, cooked.',
    ar: 'الخبز والأرز والمعكرونة والبطاطا والحبوب. الحصة شريحة خبز أو نصف كوب مطبوخ.',
  },
  /** @provisional Nutrition advice */
  'HomeMerova:nutritionCard.chartButtonPopoverText.fruits': {
    he: 'עדיף פרי שלם על פני מיץ. מנה היא פרי בגודל אגרוף.',
    en: 'Whole fruit beats juice. A portion is one piece the size of your fist.',
    ar: 'الثمرة الكاملة أفضل من العصير. الحصة ثمرة بحجم قبضة اليد.',
  },
  'HomeMerova:nutritionCard.mealProportionsResume.text': {
    he: 'הצלחת שלך הכילה ',
    en: 'Your plate was ',
    ar: 'احتوى طبقك على ',
  },
  'HomeMerova:nutritionCard.mealProportionsResume.comma': { he: ', ', en: ', ', ar: '، ' },
  'HomeMerova:nutritionCard.mealProportionsResume.textAnd': { he: ' ו־', en: ' and ', ar: ' و' },
  'HomeMerova:nutritionCard.mealProportionsResume.questionMark': { he: '?', en: '?', ar: '؟' },
  'HomeMerova:nutritionCard.questionComponent.text': {
    he: 'איך הרגשת עם מה שאכלת?',
    en: 'How do you feel about what you ate?',
    ar: 'ما شعورك تجاه ما أكلته؟',
  },
  'HomeMerova:nutritionCard.questionComponent.coins': {
    he: 'תשובה אחת, והמטבעות שלך.',
    en: 'One answer, and the coins are yours.',
    ar: 'إجابة واحدة، والعملات لك.',
  },
  'HomeMerova:nutritionCard.questionComponent.text.yesterday': {
    he: 'כך הרגשת עם מה שאכלת:',
    en: 'How you felt about what you ate:',
    ar: 'شعورك تجاه ما أكلته:',
  },
  'HomeMerova:nutritionCard.questionComponent.answer1': { he: 'מצוין', en: 'Great', ar: 'ممتاز' },
  'HomeMerova:nutritionCard.questionComponent.answer2': { he: 'ככה ככה', en: 'So-so', ar: 'لا بأس' },
  'HomeMerova:nutritionCard.questionComponent.answer3': {
    he: 'אפשר יותר טוב',
    en: 'Could be better',
    ar: 'يمكن أن يكون أفضل',
  },

  'nutritionGoalExplanation:header': { he: 'יעד התזונה', en: 'Nutrition goal', ar: 'هدف التغذية' },
  'nutritionGoalExplanation:title': { he: 'לא סופרים קלוריות,', en: 'No counting calories,', ar: 'لا نحسب السعرات،' },
  'nutritionGoalExplanation:titleBold': { he: 'מאזנים את הצלחת', en: 'just a balanced plate', ar: 'بل نوازن الطبق' },
  'nutritionGoalExplanation:description1': {
    he: 'אכילה בריאה מתחילה בתשומת לב למה שיש בצלחת.',
    en: 'Eating well starts with noticing what’s on your plate.',
    ar: 'الأكل الصحي يبدأ بالانتباه لما في طبقك.',
  },
  'nutritionGoalExplanation:description2': {
    he: 'אחרי כל ארוחה מסמנים מה היה בצלחת, ובסוף היום מספרים איך זה הרגיש.',
    en: 'Log each meal, and at the end of the day tell us how it felt.',
    ar: 'نسجّل كل وجبة، وفي نهاية اليوم نقيّم شعورنا.',
  },
  'nutritionGoalExplanation:text.1': { he: 'לוחצים על', en: 'Tap', ar: 'نضغط على' },
  'nutritionGoalExplanation:text.2': { he: 'או על', en: 'or', ar: 'أو على' },
  'nutritionGoalExplanation:text.3': {
    he: 'עד שהצלחת נראית כמו שלך',
    en: 'until the plate looks like yours',
    ar: 'حتى يصبح الرسم مثل طبقنا',
  },
  'nutritionGoalExplanation:coinsRate.text': {
    he: 'יום מלא של דיווח',
    en: 'A fully logged day',
    ar: 'يوم مسجّل بالكامل',
  },
  'nutritionGoalExplanation:descriptionPart2.title': {
    he: 'מה יש בתפריט מאוזן?',
    en: 'What makes a balanced diet?',
    ar: 'ممّ يتكوّن الغذاء المتوازن؟',
  },
  /** @provisional Nutrition advice */
  'nutritionGoalExplanation:descriptionPart2.type1': {
    he: 'ירקות בכל הצבעים',
    en: 'Vegetables of every colour',
    ar: 'خضار بكل الألوان',
  },
  /** @provisional Nutrition advice */
  'nutritionGoalExplanation:descriptionPart2.type2': {
    he: 'חלבון מהחי או מהצומח',
    en: 'Animal or plant protein',
    ar: 'بروتين حيواني أو نباتي',
  },
  /** @provisional Nutrition advice */
  'nutritionGoalExplanation:descriptionPart2.type3': {
    he: 'דגנים מלאים',
    en: 'Whole grains',
    ar: 'حبوب كاملة',
  },
  /** @provisional Nutrition advice */
  'nutritionGoalExplanation:descriptionPart2.type4': {
    he: 'פרי או שניים במהלך היום',
    en: 'A piece or two of fruit a day',
    ar: 'حبة أو حبتان من الفاكهة يوميًا',
  },
  /** @provisional Nutrition advice */
  'nutritionGoalExplanation:descriptionPart2.type5': {
    he: 'מעט שומן בריא, כמו שמן זית או טחינה',
    en: 'A little healthy fat, like olive oil or tahini',
    ar: 'قليل من الدهون الصحية كزيت الزيتون أو الطحينة',
  },
  'nutritionGoalExplanation:buttonText': { he: 'הבנתי, מתחילים', en: 'Got it, let’s start', ar: 'فهمت، لنبدأ' },

  'nutritionHelp:header': { he: 'שאלות על תזונה', en: 'Nutrition questions', ar: 'أسئلة عن التغذية' },
  'nutritionHelp:faqHowToSubmitMealsDeatils.question': {
    he: 'איך מדווחים על ארוחה?',
    en: 'How do I log a meal?',
    ar: 'كيف أسجّل وجبة؟',
  },
  'nutritionHelp:faqWhatAreCarbohydrates': { he: 'מהן פחמימות?', en: 'What are carbohydrates?', ar: 'ما هي النشويات؟' },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatAreCarbohydrates.ans': {
    he: 'מקור האנרגיה העיקרי של הגוף: לחם, אורז, פסטה, תפוחי אדמה ושיבולת שועל. דגנים מלאים עשירים בסיבים ומשביעים לאורך זמן.',
    en: 'Your body’s main fuel: bread, rice, pasta, potatoes and oats. Whole grains are rich in fibre and keep you going for longer.',
    ar: 'مصدر الطاقة الأساسي للجسم: الخبز والأرز والمعكرونة والبطاطا والشوفان. الحبوب الكاملة غنية بالألياف وتُشبع لوقت أطول.',
  },
  'nutritionHelp:faqWhatAreProteins': { he: 'מהם חלבונים?', en: 'What are proteins?', ar: 'ما هي البروتينات؟' },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatAreProteins.ans': {
    he: 'אבני הבניין של השרירים והרקמות. הם נמצאים בביצים, דגים, עוף ומוצרי חלב, וגם בעדשים, חומוס וטופו.',
    en: 'The building blocks of muscle and tissue. Find them in eggs, fish, chicken and dairy, and in lentils, chickpeas and tofu.',
    ar: 'لبنات بناء العضلات والأنسجة. توجد في البيض والسمك والدجاج والألبان، وكذلك في العدس والحمص والتوفو.',
  },
  'nutritionHelp:faqWhyAreVegetablesImportant': {
    he: 'למה ירקות חשובים?',
    en: 'Why do vegetables matter?',
    ar: 'لماذا الخضار مهمة؟',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhyAreVegetablesImportant.ans': {
    he: 'יש בהם הרבה ויטמינים, מינרלים וסיבים, ומעט קלוריות. כל צבע תורם משהו אחר, ולכן כדאי לגוון.',
    en: 'They’re full of vitamins, minerals and fibre, and low in calories. Each colour brings something different, so mix them up.',
    ar: 'هي غنية بالفيتامينات والمعادن والألياف وقليلة السعرات. لكل لون فائدة مختلفة، لذا يُستحسن التنويع.',
  },
  'nutritionHelp:faqAreFruitsRecommended': {
    he: 'האם מומלץ לאכול פירות?',
    en: 'Is fruit good for me?',
    ar: 'هل يُنصح بتناول الفواكه؟',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqAreFruitsRecommended.ans': {
    he: 'בהחלט. פרי או שניים ביום מספקים ויטמינים וסיבים. עדיף לאכול אותם שלמים ולא כמיץ.',
    en: 'Certainly. A piece or two a day gives you vitamins and fibre. Eat it whole rather than as juice.',
    ar: 'بالتأكيد. حبة أو حبتان يوميًا توفّران الفيتامينات والألياف. يُفضّل تناولها كاملة لا كعصير.',
  },
  'nutritionHelp:faqWhatAreHealthyFats': {
    he: 'מהם שומנים בריאים?',
    en: 'What are healthy fats?',
    ar: 'ما هي الدهون الصحية؟',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatAreHealthyFats.ans': {
    he: 'שומנים לא רוויים, שטובים ללב: שמן זית, אבוקדו, טחינה, אגוזים ודגים שמנים. כף אחת בארוחה מספיקה.',
    en: 'Unsaturated fats that are good for your heart: olive oil, avocado, tahini, nuts and oily fish. A spoonful a meal is enough.',
    ar: 'دهون غير مشبعة مفيدة للقلب: زيت الزيتون والأفوكادو والطحينة والمكسرات والأسماك الدهنية. تكفي ملعقة في الوجبة.',
  },
  'nutritionHelp:faqWhatWillHelpMeFeelFull': {
    he: 'מה יעזור לי להרגיש שובע?',
    en: 'What will help me feel full?',
    ar: 'ما الذي يساعدني على الشبع؟',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatWillHelpMeFeelFull.ans': {
    he: 'שילוב של חלבון וסיבים בכל ארוחה, מספיק מים, ואכילה איטית: לתחושת השובע לוקח כעשרים דקות להגיע.',
    en: 'Protein and fibre at every meal, enough water, and eating slowly: fullness takes about twenty minutes to arrive.',
    ar: 'البروتين والألياف في كل وجبة، وماء كافٍ، والأكل ببطء: يحتاج الشعور بالشبع إلى نحو عشرين دقيقة.',
  },
  'nutritionHelp:faqWhatIsARecommendedBreakfast': {
    he: 'מהי ארוחת בוקר מומלצת?',
    en: 'What makes a good breakfast?',
    ar: 'ما هو الفطور الموصى به؟',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedBreakfast.ans1': {
    he: 'ארוחה שמשלבת חלבון, דגן מלא וירק או פרי.',
    en: 'One that combines protein, a whole grain and a vegetable or fruit.',
    ar: 'وجبة تجمع البروتين والحبوب الكاملة مع خضار أو فاكهة.',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedBreakfast.ans2': { he: 'משהו מלוח', en: 'Something savoury', ar: 'خيار مالح' },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedBreakfast.ans3': {
    he: 'חביתה, פרוסת לחם מלא וסלט ירקות עם שמן זית.',
    en: 'An omelette, a slice of wholemeal bread and a salad with olive oil.',
    ar: 'عجّة وشريحة خبز كامل وسلطة خضار بزيت الزيتون.',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedBreakfast.ans4': { he: 'משהו מתוק', en: 'Something sweet', ar: 'خيار حلو' },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedBreakfast.ans5': {
    he: 'יוגורט טבעי עם שיבולת שועל, פרי וכמה אגוזים.',
    en: 'Plain yoghurt with oats, fruit and a few nuts.',
    ar: 'لبن طبيعي مع الشوفان وفاكهة وقليل من المكسرات.',
  },
  'nutritionHelp:faqWhatIsARecommendedLunch': {
    he: 'מהי ארוחת צהריים מומלצת?',
    en: 'What makes a good lunch?',
    ar: 'ما هو الغداء الموصى به؟',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedLunch.ans1': {
    he: 'הרבה ירקות, ולצידם חלבון ופחמימה.',
    en: 'Plenty of vegetables, with protein and carbs beside them.',
    ar: 'الكثير من الخضار، ومعها بروتين ونشويات.',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedLunch.ans2': { he: 'לדוגמה', en: 'For example', ar: 'على سبيل المثال' },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedLunch.ans3': {
    he: 'עוף, דג או עדשים, עם אורז מלא וירקות בתנור.',
    en: 'Chicken, fish or lentils with brown rice and roasted vegetables.',
    ar: 'دجاج أو سمك أو عدس مع أرز كامل وخضار مشوية.',
  },
  'nutritionHelp:faqWhatIsARecommendedDinner': {
    he: 'מהי ארוחת ערב מומלצת?',
    en: 'What makes a good dinner?',
    ar: 'ما هو العشاء الموصى به؟',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedDinner.ans1': {
    he: 'ארוחה קלה, שעתיים או שלוש לפני השינה.',
    en: 'A light meal, two or three hours before bed.',
    ar: 'وجبة خفيفة قبل النوم بساعتين أو ثلاث.',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedDinner.ans2': { he: 'ארוחה קרה', en: 'Served cold', ar: 'وجبة باردة' },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedDinner.ans3': {
    he: 'סלט גדול עם טונה או גבינה, ופרוסת לחם מלא.',
    en: 'A big salad with tuna or cheese, and a slice of wholemeal bread.',
    ar: 'سلطة كبيرة مع التونة أو الجبن وشريحة خبز كامل.',
  },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedDinner.ans4': { he: 'ארוחה חמה', en: 'Served warm', ar: 'وجبة ساخنة' },
  /** @provisional Nutrition advice */
  'nutritionHelp:faqWhatIsARecommendedDinner.ans5': {
    he: 'שקשוקה או מרק עדשים, עם ירקות חתוכים.',
    en: 'Shakshuka or lentil soup, with sliced vegetables.',
    ar: 'شكشوكة أو شوربة عدس مع خضار مقطعة.',
  },
} satisfies TextTable;
