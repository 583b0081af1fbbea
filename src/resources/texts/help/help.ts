import type { TextTable } from '../types';

export const helpTexts = {
  'help:question.addBusiness': {
    he: 'יש לי עסק. איך מפרסמים אותו באפליקציה?',
    en: 'I have a business. How do I promote it here?',
    ar: 'لديّ متجر. كيف أروّج له هنا؟',
  },
  'help:help.hotToPromoteAnswer1': {
    he: 'עסקים מציעים כאן הטבות לאנשים שאוהבים ללכת.',
    en: 'Businesses make offers here to people who love to walk.',
    ar: 'تقدّم المتاجر هنا عروضًا لأشخاص يحبون المشي.',
  },
  'help:help.hotToPromoteAnswer2': {
    he: 'נשמח לשמוע על העסק ועל ההטבה שחשבת עליה:',
    en: 'Tell us about yours and the offer you have in mind:',
    ar: 'يسعدنا أن نسمع عن متجرك وعن العرض الذي يخطر ببالك:',
  },
  /** @provisional Service */
  'help:help.hotToPromoteAnswer3': {
    he: 'נחזור אליך עם כל הפרטים.',
    en: 'We’ll get back to you with the details.',
    ar: 'سنعود إليك بكل التفاصيل.',
  },
  'help:question.howItWorks': { he: 'איך זה עובד?', en: 'How does it work?', ar: 'كيف يعمل التطبيق؟' },
  'help:faqHowItWorks.text1': {
    he: 'הולכים עם הטלפון או השעון, והצעדים נספרים מעצמם.',
    en: 'Walk with your phone or watch, and your steps count themselves.',
    ar: 'نمشي مع الهاتف أو الساعة، وتُحسب الخطوات تلقائيًا.',
  },
  'help:faqHowItWorks.text2': {
    he: 'פותחים את האפליקציה וממירים את הצעדים למטבעות.',
    en: 'Open the app and turn your steps into coins.',
    ar: 'نفتح التطبيق ونحوّل الخطوات إلى عملات.',
  },
  'help:faqHowItWorks.stepsText': {
    he: { default: 'משתמשים במטבעות להטבות, למכרזים ולתרומות.', tuslanApp: 'משתמשים במטבעות להטבות ולמכרזים.' },
    en: {
      default: 'Spend your coins on offers, auctions and donations.',
      tuslanApp: 'Spend your coins on offers and auctions.',
    },
    ar: { default: 'نستخدم العملات في العروض والمزادات والتبرعات.', tuslanApp: 'نستخدم العملات في العروض والمزادات.' },
  },
  'help:help.MustConvertStepsToCoinHeader': {
    he: 'חייבים להמיר את הצעדים למטבעות?',
    en: 'Do I have to convert my steps?',
    ar: 'هل يجب تحويل الخطوات إلى عملات؟',
  },
  'help:help.MustConvertStepsToCoin': {
    he: 'כן. הצעדים הופכים למטבעות רק כשממירים אותם במסך הבית, אז כדאי לקפוץ לביקור פעם ביום.',
    en: 'Yes. Steps become coins only when you convert them on the home screen, so it pays to drop in once a day.',
    ar: 'نعم. تتحول الخطوات إلى عملات فقط عند تحويلها في الشاشة الرئيسية، لذا يُستحسن الدخول مرة في اليوم.',
  },
  'help:question.whatIsMeasured': {
    he: 'מה האפליקציה מודדת?',
    en: 'What does the app measure?',
    ar: 'ماذا يقيس التطبيق؟',
  },
  'help:measures.steps': { he: 'צעדים', en: 'Steps', ar: 'خطوات' },
  'help:measures.steps.text': { he: 'מהטלפון או מהשעון', en: 'From your phone or watch', ar: 'من الهاتف أو الساعة' },
  'help:measures.goals': { he: 'יעדים', en: 'Goals', ar: 'أهداف' },
  'help:measures.goals.text': { he: 'לכל יום', en: 'For each day', ar: 'لكل يوم' },
  'help:measures.coins': { he: 'מטבעות', en: 'Coins', ar: 'عملات' },
  'help:measures.coins.text': { he: 'על הצעדים שהמרת', en: 'For the steps you convert', ar: 'مقابل الخطوات المحوَّلة' },
  'help:question.whereAreMyCoupons': {
    he: 'איפה הקופונים שרכשתי?',
    en: 'Where are the coupons I bought?',
    ar: 'أين القسائم التي اشتريتها؟',
  },
  'helpMerova:faqWhereCanISeeMyCouponAnswer': {
    he: 'כולם מחכים במסך הקופונים שלך. לוחצים על קופון כדי לראות איך מממשים אותו ועד מתי.',
    en: 'They’re all under My coupons. Tap one to see how to use it, and until when.',
    ar: 'كلها بانتظارك في شاشة قسائمي. الضغط على القسيمة يعرض طريقة استخدامها ومدة صلاحيتها.',
  },
  'help:question.lostCoins': {
    he: 'נעלמו לי מטבעות או צעדים',
    en: 'Some of my coins or steps are gone',
    ar: 'اختفت بعض عملاتي أو خطواتي',
  },
  'help:help.lostCoinsAndStepAnswer1': {
    he: 'המטבעות שמורים בחשבון, אז כדאי לוודא קודם שנכנסת לחשבון הנכון. עדיין חסר משהו? אפשר לכתוב לנו:',
    en: 'Coins are kept in your account, so first check that you’re signed in to the right one. Still missing something? Write to us:',
    ar: 'العملات محفوظة في حسابك، فالأفضل التأكد أولًا من الدخول إلى الحساب الصحيح. ما زال هناك نقص؟ يمكن مراسلتنا:',
  },
  'help:help.lostCoinsAndStepAnswer3': {
    he: 'כדאי לציין את התאריכים, ונבדוק.',
    en: 'Mention the dates, and we’ll look into it.',
    ar: 'مع ذكر التواريخ، وسنفحص الأمر.',
  },
  'help:question.noCoupons': {
    he: 'למה אין הטבות באזור שלי?',
    en: 'Why are there no offers near me?',
    ar: 'لماذا لا توجد عروض في منطقتي؟',
  },
  /** @provisional Prizes and offers */
  'help:faqNoCoupons.text1': { he: 'אנחנו בדרך אליך!', en: 'We’re on our way!', ar: 'نحن في الطريق إليك!' },
  /** @provisional Prizes and offers */
  'help:faqNoCoupons.text2': {
    he: 'עסקים חדשים מצטרפים כל הזמן, והטבות אונליין זמינות בכל מקום.',
    en: 'New businesses join all the time, and online offers work anywhere.',
    ar: 'تنضم متاجر جديدة باستمرار، والعروض عبر الإنترنت متاحة في كل مكان.',
  },
  'help:faqNoCoupons.text3': {
    he: 'בינתיים ממשיכים ללכת ולצבור.',
    en: 'Meanwhile, keep walking and saving.',
    ar: 'حتى ذلك الحين، كل خطوة تزيد رصيدك.',
  },
  'help:question.percentage': {
    he: 'כמה נשאר לי עד היעד?',
    en: 'How far am I from my goal?',
    ar: 'كم بقي لي حتى الهدف؟',
  },
  'help:help.percentageAnswer': {
    he: 'מסך הבית מראה כמה צעדים הלכת היום. ההפרש בינם לבין היעד היומי הוא מה שנשאר.',
    en: 'The home screen shows how many steps you’ve walked today. The rest of your daily goal is still to go.',
    ar: 'الشاشة الرئيسية تعرض خطواتك اليوم، والفرق بينها وبين الهدف اليومي هو ما بقي لك.',
  },
  'help:question.weeklyBonus': {
    he: { default: 'מהו הבונוס השבועי?', halvren: 'מהו הבונוס החודשי?' },
    en: { default: 'What is the weekly bonus?', halvren: 'What is the monthly bonus?' },
    ar: { default: 'ما هي المكافأة الأسبوعية؟', halvren: 'ما هي المكافأة الشهرية؟' },
  },
  'help:help.weeklyBonusAnswer': {
    he: {
      default: 'על כל יום שבו הגעת ליעד היומי מקבלים מטבעות בונוס. הבונוס השבועי הוא הסכום שלהם מתחילת השבוע.',
      halvren: 'על כל יום שבו הגעת ליעד היומי מקבלים מטבעות בונוס. הבונוס החודשי הוא הסכום שלהם מתחילת החודש.',
    },
    en: {
      default:
        'Each day on which you reach your daily goal earns bonus coins. The weekly bonus is what they have added up to this week.',
      halvren:
        'Each day on which you reach your daily goal earns bonus coins. The monthly bonus is what they have added up to this month.',
    },
    ar: {
      default: 'كل يوم يتحقق فيه هدفك اليومي يمنحك عملات إضافية. المكافأة الأسبوعية هي مجموعها منذ بداية الأسبوع.',
      halvren: 'كل يوم يتحقق فيه هدفك اليومي يمنحك عملات إضافية. المكافأة الشهرية هي مجموعها منذ بداية الشهر.',
    },
  },
  'help:help.weeklyBonusAnswer.positiveEncouragement': {
    he: 'היעד היומי מותאם לקצב שלך. כל יום שבו הגעת אליו מוסיף מטבעות לבונוס השבועי, ומחר יש הזדמנות חדשה.',
    en: 'Your daily goal fits your own pace. Each day that you reach it adds coins to the weekly bonus, and tomorrow is a fresh start.',
    ar: 'هدفك اليومي يلائم وتيرتك. كل يوم يتحقق فيه يضيف عملات إلى المكافأة الأسبوعية، والغد فرصة جديدة.',
  },
  'help:question.decreasedBonus': {
    he: 'למה הבונוס שלי ירד?',
    en: 'Why did my bonus go down?',
    ar: 'لماذا انخفضت مكافأتي؟',
  },
  'help:help.decreasedBonus': {
    he: 'הבונוס תלוי במספר הימים שבהם הגעת ליעד היומי.',
    en: 'It depends on how many days you reach your daily goal.',
    ar: 'تعتمد على عدد الأيام التي تحقق فيها هدفك اليومي.',
  },
  'help:help.decreasedBonus1': {
    he: 'המטבעות שכבר צברת נשארים שלך.',
    en: 'The coins you’ve earned stay yours.',
    ar: 'العملات التي جمعتها تبقى لك.',
  },
  'help:help.decreasedBonus2': {
    he: 'כל יום ביעד מעלה אותו שוב.',
    en: 'Every day at your goal raises it again.',
    ar: 'كل يوم يتحقق فيه الهدف يرفعها من جديد.',
  },
  'help:question.notSeeSteps': { he: 'הצעדים שלי לא נספרים', en: 'My steps aren’t being counted', ar: 'خطواتي لا تُحسب' },
  'help:help.notSeeSteps': {
    he: 'בהגדרות הבריאות של הטלפון, כדאי לוודא שהאפליקציה רשאית לקרוא צעדים ושהם מופיעים שם. אחר כך פותחים את האפליקציה מחדש.',
    en: 'In your phone’s health settings, check that this app may read steps and that they show up there. Then open the app again.',
    ar: 'يُرجى التأكد في إعدادات الصحة بالهاتف من السماح للتطبيق بقراءة الخطوات ومن ظهورها هناك، ثم فتح التطبيق من جديد.',
  },
  'help:help.notSeeSteps.android': {
    he: 'בהגדרות הטלפון, כדאי לוודא שלאפליקציה יש הרשאה ל״פעילות גופנית״. אחר כך פותחים אותה מחדש.',
    en: 'In your phone’s settings, check that this app has the “Physical activity” permission. Then open it again.',
    ar: 'يُرجى التأكد في إعدادات الهاتف من أن للتطبيق إذن «النشاط البدني»، ثم فتحه من جديد.',
  },
  GarminLoginText2: {
    he: {
      default: 'יש לך שעון? מסנכרנים אותו קודם עם האפליקציה שלו.',
      kestrane: 'הצעדים מהשעון מגיעים אלינו רק אחרי שהוא מסתנכרן עם האפליקציה שלו.',
    },
    en: {
      default: 'Walking with a watch? Sync it with its own app first.',
      kestrane: 'A watch’s steps reach us only after it syncs with its own app.',
    },
    ar: {
      default: 'نمشي مع ساعة؟ نزامنها أولًا مع تطبيقها.',
      kestrane: 'لا تصلنا خطوات الساعة إلا بعد مزامنتها مع تطبيقها.',
    },
  },
  GarminLoginText3: {
    he: 'הסנכרון עשוי להימשך כמה דקות.',
    en: 'Syncing can take a few minutes.',
    ar: 'قد تستغرق المزامنة بضع دقائق.',
  },
  GarminLoginText4: {
    he: 'אחר כך חוזרים למסך הבית וממירים את הצעדים.',
    en: 'Then go back to the home screen and convert your steps.',
    ar: 'ثم نعود إلى الشاشة الرئيسية ونحوّل الخطوات.',
  },
  'help:question.watchSteps': {
    he: 'למה הצעדים מהשעון מתעכבים?',
    en: 'Why are my watch’s steps late?',
    ar: 'لماذا تتأخر خطوات ساعتي؟',
  },
  'help:question.moneySaved': {
    he: 'איך מחושב הסכום שחסכתי?',
    en: 'How are my savings worked out?',
    ar: 'كيف يُحسب المبلغ الذي وفّرته؟',
  },
  'help:help.moneySaved': {
    he: 'זה סך ההנחות בכל הקופונים שרכשת במטבעות.',
    en: 'They’re the discounts of all the coupons you bought with coins, added up.',
    ar: 'هو مجموع التخفيضات في كل القسائم التي اشتريتها بالعملات.',
  },
  'help:question.donate': { he: 'איך תורמים מטבעות?', en: 'How do I donate coins?', ar: 'كيف أتبرع بالعملات؟' },
  'help:help.howToDonateAnswer1': {
    he: 'הצעדים שלך יכולים לעשות טוב:',
    en: 'Your steps can do good:',
    ar: 'يمكن لخطواتك أن تصنع الخير:',
  },
  'help:help.howToDonateAnswer5': {
    he: 'בלשונית הקהילה לוחצים על ״צועדים ותורמים״,',
    en: 'on the Community tab tap “Walking for a cause”,',
    ar: 'في تبويب المجتمع نضغط على «نمشي من أجل الخير»،',
  },
  'help:help.howToDonateAnswer2': { he: 'קוראים למי עוזרים', en: 'see who it helps', ar: 'نتعرّف على الحملة' },
  'help:help.howToDonateAnswer3': { he: 'וקובעים כמה לתת.', en: 'and choose how much to give.', ar: 'ونحدّد المبلغ.' },
  'help:help.howToDonateAnswer4': {
    he: 'המטבעות מצטרפים מיד ליעד המשותף.',
    en: 'Your coins join the shared goal straight away.',
    ar: 'تنضم عملاتك فورًا إلى الهدف المشترك.',
  },
  'help:question.transferCoins': {
    he: 'אפשר להעביר מטבעות לחברים?',
    en: 'Can I give coins to a friend?',
    ar: 'هل يمكن تحويل العملات إلى صديق؟',
  },
  'help:help.transferHealthCoinsAnswer': {
    he: 'המטבעות אישיים ואי אפשר להעביר אותם, אבל אפשר להזמין חברים ללכת איתך ולצבור בעצמם.',
    en: 'Coins are personal and can’t be moved, but you can invite friends to walk with you and earn their own.',
    ar: 'العملات شخصية ولا يمكن تحويلها، لكن يمكنك دعوة الأصدقاء ليمشوا ويجمعوا عملاتهم.',
  },
  'help:question.cancelPurchase': {
    he: 'אפשר לבטל רכישה?',
    en: 'Can I cancel a purchase?',
    ar: 'هل يمكن إلغاء عملية شراء؟',
  },
  /** @provisional Money */
  'help:help.cancelPurchaseAnswer': {
    he: {
      default: 'אי אפשר לבטל רכישה מתוך האפליקציה. אם משהו השתבש, אפשר לכתוב לנו את שם הקופון ותאריך הרכישה.',
      merova: 'אי אפשר לבטל רכישה מתוך האפליקציה. אם משהו השתבש, מרכז השירות של מרובה ישמח לעזור.',
    },
    en: {
      default:
        'A purchase can’t be cancelled in the app. If something went wrong, write to us with the coupon’s name and the date.',
      merova:
        'A purchase can’t be cancelled in the app. If something went wrong, Merova’s service centre will gladly help.',
    },
    ar: {
      default: 'لا يمكن إلغاء الشراء من التطبيق. إذا حدث خطأ، يمكن مراسلتنا مع اسم القسيمة وتاريخ الشراء.',
      merova: 'لا يمكن إلغاء الشراء من التطبيق. إذا حدث خطأ، سيسعد مركز خدمة ميروفا بمساعدتك.',
    },
  },
  'help:question.removeGarmin': {
    he: 'איך מנתקים שעון Garmin?',
    en: 'How do I disconnect a Garmin watch?',
    ar: 'كيف أفصل ساعة Garmin؟',
  },
  'help:help.howToRemoveGarminWatch.disconnectText1': { he: 'עוברים אל', en: 'Go to', ar: 'ننتقل إلى' },
  'help:help.howToRemoveGarminWatch.disconnectButton': { he: 'מסך Garmin', en: 'the Garmin screen', ar: 'شاشة Garmin' },
  'help:help.howToRemoveGarminWatch.disconnectText2': {
    he: 'ובוחרים בניתוק. מאותו רגע הטלפון יספור את הצעדים.',
    en: 'and choose to disconnect. From then on your phone counts your steps.',
    ar: 'ونختار الفصل. بعدها يحسب الهاتف الخطوات.',
  },
  'help:help.howToRemoveGarminWatch.answer.text1': {
    he: 'אפשר לכתוב לנו אל',
    en: 'Write to us at',
    ar: 'يمكن مراسلتنا على',
  },
  /** @provisional Service */
  'help:help.howToRemoveGarminWatch.answer.text2': {
    he: 'וננתק את השעון עבורך.',
    en: 'and we’ll disconnect it for you.',
    ar: 'وسنفصل الساعة من أجلك.',
  },
  'help:help.howToRemoveGarminWatch.mailConnection.description': {
    he: 'שלום, אבקש לנתק את שעון ה־Garmin מהחשבון שלי.',
    en: 'Hello, please disconnect the Garmin watch from my account.',
    ar: 'مرحبًا، أرجو فصل ساعة Garmin عن حسابي.',
  },
  'help:help.howToRemoveGarminWatch.mailConnection.subject': {
    he: 'בקשה לניתוק שעון Garmin',
    en: 'Please disconnect my Garmin watch',
    ar: 'طلب فصل ساعة Garmin',
  },
  'help:question.xiaomiNotSync': {
    he: 'שעון Xiaomi הפסיק להסתנכרן',
    en: 'My Xiaomi watch stopped syncing',
    ar: 'توقفت ساعة Xiaomi عن المزامنة',
  },
  'help:faqXiaomiNotSync.answer': {
    he: 'פותחים את האפליקציה של השעון ומחכים שיסתנכרן. מוודאים שהיא עדיין משתפת צעדים עם אפליקציית הבריאות של הטלפון, וחוזרים לכאן.',
    en: 'Open the watch’s own app and let it sync. Check that it still shares steps with your phone’s health app, then come back here.',
    ar: 'نفتح تطبيق الساعة وننتظر المزامنة، ونتأكد أنه ما زال يشارك الخطوات مع تطبيق الصحة في الهاتف، ثم نعود إلى هنا.',
  },
  'help:question.xiaomiGuide': {
    he: 'איך מחברים שעון Xiaomi?',
    en: 'How do I connect a Xiaomi watch?',
    ar: 'كيف أربط ساعة Xiaomi؟',
  },
  'helpMerova:faqXioamiDoesntWork.answer.1': {
    he: 'השעון מעביר צעדים דרך אפליקציית הבריאות של הטלפון. כל השלבים מופיעים',
    en: 'The watch passes its steps through your phone’s health app. Every step is shown',
    ar: 'تنقل الساعة الخطوات عبر تطبيق الصحة في الهاتف. كل المراحل مشروحة',
  },
  'helpMerova:faqXioamiDoesntWork.answer.link': {
    he: 'במדריך החיבור.',
    en: 'in the connection guide.',
    ar: 'في دليل الربط.',
  },
  'help:question.sportWatches': {
    he: 'אילו שעונים אפשר לחבר?',
    en: 'Which watches can I connect?',
    ar: 'أي ساعات يمكن ربطها؟',
  },
  'help:help.SportWatchesAnswer': {
    he: {
      default: 'כל שעון שמשתף צעדים עם אפליקציית הבריאות של הטלפון. את השעונים שמתחברים ישירות אפשר לראות בתפריט.',
      merova: 'כל השעונים שמתחברים לטלפון שלך מופיעים במסך השעון החכם שבתפריט.',
      tuslanApp: 'כל שעון שמשתף צעדים עם אפליקציית הבריאות של הטלפון.',
    },
    en: {
      default:
        'Any watch that shares its steps with your phone’s health app. The menu shows which ones connect directly.',
      merova: 'The smart watch screen in the menu shows every watch that connects to your phone.',
      tuslanApp: 'Any watch that shares its steps with your phone’s health app.',
    },
    ar: {
      default: 'كل ساعة تشارك الخطوات مع تطبيق الصحة في الهاتف. والساعات التي تُربط مباشرة تظهر في القائمة.',
      merova: 'شاشة الساعة الذكية في القائمة تعرض كل الساعات التي يمكن ربطها بهاتفك.',
      tuslanApp: 'كل ساعة تشارك الخطوات مع تطبيق الصحة في الهاتف.',
    },
  },
  'help:question.auctionCoins': {
    he: 'למה אי אפשר להציע את כל המטבעות שלי?',
    en: 'Why can’t I bid all my coins?',
    ar: 'لماذا لا أستطيع المزايدة بكل عملاتي؟',
  },
  'help:help.cantUseAllCoinsInAuctionAnswer': {
    he: 'במכרז ספרינט נחשבים רק המטבעות שצברת מתחילת הספרינט. בשאר המכרזים נחשבים כולם.',
    en: 'A sprint auction counts only the coins you earned since the sprint began. In every other auction all of them count.',
    ar: 'في المزاد السريع تُحتسب فقط العملات التي جُمعت منذ بداية فترته. وفي باقي المزادات تُحتسب كلها.',
  },
  'help:faqExtraHalvren.question.race': {
    he: 'איך משתתפים במרוץ?',
    en: 'How do I take part in a race?',
    ar: 'كيف أشارك في سباق؟',
  },
  'help:faqExtraHalvren.answer.race': {
    he: 'נרשמים ממסך הבית, בוחרים מקצה ומזנקים מתי שנוח, כל עוד המרוץ פתוח.',
    en: 'Sign up on the home screen, pick a heat and start when it suits you, while the race is open.',
    ar: 'نسجّل من الشاشة الرئيسية، نختار جولة وننطلق في الوقت المناسب، ما دام السباق مفتوحًا.',
  },
  'help:faqExtraHalvren.answer2.race': { he: 'עוד על המרוצים', en: 'More about races', ar: 'المزيد عن السباقات' },
  'help:faqExtraHalvren.question.join': {
    he: 'איך מצטרפים לבראדל?',
    en: 'How do I join Braddel?',
    ar: 'كيف أنضم إلى برادل؟',
  },
  'help:faqExtraHalvren.answer.join': {
    he: 'הלברן היא התוכנית של חברי בראדל. עוד לא הצטרפת? אפשר',
    en: 'Halvren is the programme of Braddel’s members. Not one yet? You can',
    ar: 'هالفرن هو برنامج أعضاء برادل. ليست لديك عضوية بعد؟ يمكنك',
  },
  'help:faqExtraHalvren.answer2.join': { he: 'להצטרף באתר.', en: 'join on the website.', ar: 'الانضمام عبر الموقع.' },
  'help:faqExtraHalvren.question.branches': {
    he: 'איך מדברים עם בראדל?',
    en: 'How do I reach Braddel?',
    ar: 'كيف أتواصل مع برادل؟',
  },
  'help:faqExtraHalvren.answer.branches': {
    he: 'לכל שאלה על ההצטרפות אפשר',
    en: 'For anything about your membership,',
    ar: 'لكل سؤال عن العضوية يمكنك',
  },
  'help:faqExtraHalvren.answer2.branches': {
    he: 'למצוא סניף קרוב',
    en: 'find a branch near you',
    ar: 'إيجاد فرع قريب',
  },
  'help:faqExtraHalvren.answer3.branches': {
    he: 'להתקשר למוקד.',
    en: 'phone the call centre.',
    ar: 'الاتصال بمركز الخدمة.',
  },
} satisfies TextTable;
