import type { TextTable } from '../types';

export const helpTexts = {
  'help:question.addBusiness': {
    he: 'יש לי עסק. איך מפרסמים אותו באפליקציה?',
    en: 'I have a business. How do I promote it here?',
    ar: 'لدي مصلحة تجارية. كيف أروّج لها هنا؟',
  },
  'help:help.hotToPromoteAnswer1': {
    he: 'עסקים מציעים כאן הטבות לאנשים שאוהבים ללכת.',
    en: 'Businesses offer coupons here to people who love to walk.',
    ar: 'تقدّم المصالح هنا قسائم لأشخاص يحبون المشي.',
  },
  'help:help.hotToPromoteAnswer2': {
    he: 'ספרו לנו על העסק ועל ההטבה שתרצו לתת:',
    en: 'Tell us about yours and the offer you have in mind:',
    ar: 'يسعدنا أن نسمع عن مصلحتك وعن العرض الذي يخطر ببالك:',
  },
  'help:help.hotToPromoteAnswer3': {
    he: 'נחזור אליכם עם כל הפרטים.',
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
    he: 'מממשים את המטבעות בהטבות, במכרזים ובתרומות.',
    en: 'Spend your coins on coupons, auctions and donations.',
    ar: 'العملات تصلح للقسائم والمزادات والتبرعات.',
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
  'help:measures.goals.text': { he: 'לכל יום ולכל שבוע', en: 'For each day and week', ar: 'لكل يوم ولكل أسبوع' },
  'help:measures.coins': { he: 'מטבעות', en: 'Coins', ar: 'عملات' },
  'help:measures.coins.text': { he: 'על הצעדים שהמרתם', en: 'For the steps you convert', ar: 'مقابل الخطوات المحوَّلة' },
  'help:question.whereAreMyCoupons': {
    he: 'איפה ההטבות שרכשתי?',
    en: 'Where are the coupons I bought?',
    ar: 'أين القسائم التي اشتريتها؟',
  },
  'helpMerova:faqWhereCanISeeMyCouponAnswer': {
    he: 'כולן מחכות במסך ההטבות שלכם, עם הקוד ותאריך התפוגה.',
    en: 'They’re all under My coupons, each with its code and expiry date.',
    ar: 'كلها بانتظارك في شاشة قسائمي، مع الرمز وتاريخ الانتهاء.',
  },
  'help:question.lostCoins': {
    he: 'נעלמו לי מטבעות או צעדים',
    en: 'Some of my coins or steps are gone',
    ar: 'اختفت بعض عملاتي أو خطواتي',
  },
  'help:help.lostCoinsAndStepAnswer1': {
    he: 'המטבעות שמורים בחשבון, אז בדקו קודם שנכנסתם לחשבון הנכון. עדיין חסר משהו? ספרו לנו:',
    en: 'Coins are kept in your account, so first check that you’re signed in to the right one. Still missing something? Tell us:',
    ar: 'العملات محفوظة في حسابك، فالأفضل التأكد أولًا من الدخول إلى الحساب الصحيح. ما زال هناك نقص؟ يمكن مراسلتنا:',
  },
  'help:help.lostCoinsAndStepAnswer3': {
    he: 'ציינו את התאריכים, ונבדוק.',
    en: 'Mention the dates, and we’ll look into it.',
    ar: 'مع ذكر التواريخ، وسنفحص الأمر.',
  },
  'help:question.noCoupons': {
    he: 'למה אין הטבות באזור שלי?',
    en: 'Why are there no coupons near me?',
    ar: 'لماذا لا توجد قسائم في منطقتي؟',
  },
  'help:faqNoCoupons.text1': { he: 'אנחנו בדרך אליכם!', en: 'We’re on our way!', ar: 'نحن في الطريق إليك!' },
  'help:faqNoCoupons.text2': {
    he: 'עסקים חדשים מצטרפים כל הזמן, והטבות אונליין זמינות בכל מקום.',
    en: 'New businesses join all the time, and online coupons work anywhere.',
    ar: 'تنضم مصالح جديدة باستمرار، والقسائم عبر الإنترنت متاحة في كل مكان.',
  },
  'help:faqNoCoupons.text3': {
    he: 'בינתיים המשיכו ללכת ולצבור.',
    en: 'Meanwhile, keep walking and saving.',
    ar: 'حتى ذلك الحين، كل خطوة تزيد رصيدك.',
  },
  'help:question.percentage': {
    he: 'מה אומר האחוז שליד הצעדים?',
    en: 'What does the percentage by my steps mean?',
    ar: 'ماذا تعني النسبة بجانب خطواتي؟',
  },
  'help:help.percentageAnswer': {
    he: 'הוא מראה כמה מהיעד כבר השלמתם. ב־100% הגעתם ליעד.',
    en: 'It shows how much of your goal you’ve done. At 100% you’ve reached it.',
    ar: 'تُظهر كم أنجزت من الهدف. عند 100% تكون قد بلغته.',
  },
  'help:question.weeklyBonus': {
    he: 'מהו הבונוס השבועי?',
    en: 'What is the weekly bonus?',
    ar: 'ما هي المكافأة الأسبوعية؟',
  },
  'help:help.weeklyBonusAnswer': {
    he: 'בכל שבוע מקבלים יעד צעדים. מגיעים אליו עד סוף השבוע, ומקבלים מטבעות בונוס.',
    en: 'Each week brings a step goal. Reach it by the end of the week and you get bonus coins.',
    ar: 'لكل أسبوع هدف خطوات. حقّقه قبل نهاية الأسبوع لتحصل على عملات إضافية.',
  },
  'help:help.weeklyBonusAnswer.positiveEncouragement': {
    he: 'היעד השבועי מותאם לקצב שלכם. מגיעים אליו ומקבלים מטבעות בונוס, ואם לא הפעם, בשבוע הבא יש הזדמנות חדשה.',
    en: 'Your weekly goal fits your own pace. Reach it for bonus coins, and if not this time, next week is a fresh start.',
    ar: 'هدفك الأسبوعي يلائم وتيرتك. حقّقه لتحصل على عملات إضافية، وإن لم يحدث فالأسبوع القادم فرصة جديدة.',
  },
  'help:question.decreasedBonus': {
    he: 'למה הבונוס שלי ירד?',
    en: 'Why did my bonus go down?',
    ar: 'لماذا انخفضت مكافأتي؟',
  },
  'help:help.decreasedBonus': {
    he: 'הבונוס משתנה יחד עם היעד, ואחרי שבוע רגוע שניהם עשויים לרדת.',
    en: 'The bonus moves with your goal, and after a quiet week both may drop.',
    ar: 'تتغير المكافأة مع الهدف، وبعد أسبوع هادئ قد ينخفض كلاهما.',
  },
  'help:help.decreasedBonus1': {
    he: 'המטבעות שכבר צברתם נשארים שלכם.',
    en: 'The coins you’ve earned stay yours.',
    ar: 'العملات التي جمعتها تبقى لك.',
  },
  'help:help.decreasedBonus2': {
    he: 'עמדו ביעד, והבונוס יעלה שוב.',
    en: 'Meet the goal and the bonus climbs again.',
    ar: 'تحقيق الهدف يرفع المكافأة من جديد.',
  },
  'help:question.notSeeSteps': { he: 'הצעדים שלי לא נספרים', en: 'My steps aren’t being counted', ar: 'خطواتي لا تُحسب' },
  'help:help.notSeeSteps': {
    he: 'בדקו בהגדרות הבריאות של הטלפון שהאפליקציה רשאית לקרוא צעדים, ושהם מופיעים שם. אחר כך פתחו את האפליקציה מחדש.',
    en: 'In your phone’s health settings, check that this app may read steps and that they show up there. Then open the app again.',
    ar: 'يُرجى التأكد في إعدادات الصحة بالهاتف من السماح للتطبيق بقراءة الخطوات ومن ظهورها هناك، ثم فتح التطبيق من جديد.',
  },
  GarminLoginText2: {
    he: {
      default: 'הולכים עם שעון? סנכרנו אותו קודם עם האפליקציה שלו.',
      kestrane: 'הצעדים מהשעון מגיעים אלינו רק אחרי שהוא מסתנכרן עם האפליקציה שלו.',
    },
    en: {
      default: 'Walking with a watch? Sync it with its own app first.',
      kestrane: 'A watch’s steps reach us only after it syncs with its own app.',
    },
    ar: {
      default: 'المشي مع ساعة؟ المزامنة أولًا مع تطبيقها.',
      kestrane: 'لا تصلنا خطوات الساعة إلا بعد مزامنتها مع تطبيقها.',
    },
  },
  GarminLoginText3: {
    he: 'הסנכרון עשוי להימשך כמה דקות.',
    en: 'Syncing can take a few minutes.',
    ar: 'قد تستغرق المزامنة بضع دقائق.',
  },
  GarminLoginText4: {
    he: 'אחר כך חזרו למסך הבית והמירו את הצעדים.',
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
    he: 'זה סך ההנחות בכל ההטבות שרכשתם במטבעות.',
    en: 'They’re the discounts of all the coupons you bought with coins, added up.',
    ar: 'هو مجموع التخفيضات في كل القسائم التي اشتريتها بالعملات.',
  },
  'help:question.donate': { he: 'איך תורמים מטבעות?', en: 'How do I donate coins?', ar: 'كيف أتبرع بالعملات؟' },
  'help:help.howToDonateAnswer1': {
    he: 'הצעדים שלכם יכולים לעשות טוב:',
    en: 'Your steps can do good:',
    ar: 'يمكن لخطواتك أن تصنع الخير:',
  },
  'help:help.howToDonateAnswer5': { he: 'פותחים את התרומות,', en: 'open Donations,', ar: 'افتح التبرعات،' },
  'help:help.howToDonateAnswer2': { he: 'בוחרים מטרה', en: 'pick a cause', ar: 'نختار قضية' },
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
    he: 'המטבעות אישיים ואי אפשר להעביר אותם, אבל אפשר להזמין חברים ללכת איתכם ולצבור בעצמם.',
    en: 'Coins are personal and can’t be moved, but you can invite friends to walk with you and earn their own.',
    ar: 'العملات شخصية ولا يمكن تحويلها، لكن يمكنك دعوة الأصدقاء ليمشوا ويجمعوا عملاتهم.',
  },
  'help:question.cancelPurchase': {
    he: 'אפשר לבטל רכישה?',
    en: 'Can I cancel a purchase?',
    ar: 'هل يمكن إلغاء عملية شراء؟',
  },
  'help:help.cancelPurchaseAnswer': {
    he: {
      default: 'אי אפשר לבטל רכישה מתוך האפליקציה. אם משהו השתבש, כתבו לנו את שם ההטבה ותאריך הרכישה.',
      merova: 'אי אפשר לבטל רכישה מתוך האפליקציה. אם משהו השתבש, מוקד השירות של מרובה ישמח לעזור.',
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
  'help:help.howToRemoveGarminWatch.disconnectText1': { he: 'עברו אל', en: 'Go to', ar: 'ننتقل إلى' },
  'help:help.howToRemoveGarminWatch.disconnectButton': { he: 'מסך Garmin', en: 'the Garmin screen', ar: 'شاشة Garmin' },
  'help:help.howToRemoveGarminWatch.disconnectText2': {
    he: 'ובחרו בניתוק. מאותו רגע הטלפון יספור את הצעדים.',
    en: 'and choose to disconnect. From then on your phone counts your steps.',
    ar: 'ونختار الفصل. بعدها يحسب الهاتف الخطوات.',
  },
  'help:help.howToRemoveGarminWatch.answer.text1': { he: 'כתבו לנו אל', en: 'Write to us at', ar: 'يمكن مراسلتنا على' },
  'help:help.howToRemoveGarminWatch.answer.text2': {
    he: 'וננתק את השעון עבורכם.',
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
    he: 'פתחו את האפליקציה של השעון וחכו שיסתנכרן. ודאו שהיא עדיין משתפת צעדים עם אפליקציית הבריאות של הטלפון, וחזרו לכאן.',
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
      default: 'אפשר לחבר Garmin ו־Apple Watch, וכל שעון שמשתף צעדים עם אפליקציית הבריאות של הטלפון.',
      merova: 'אפשר לחבר Garmin,‏ Fitbit,‏ Polar,‏ Xiaomi,‏ Amazfit ו־Apple Watch, דרך מסך השעון החכם שבתפריט.',
    },
    en: {
      default: 'Garmin, Apple Watch, and any watch that shares its steps with your phone’s health app.',
      merova: 'Garmin, Fitbit, Polar, Xiaomi, Amazfit and Apple Watch, from the smart watch screen in the menu.',
    },
    ar: {
      default: 'يمكن ربط Garmin وApple Watch وكل ساعة تشارك الخطوات مع تطبيق الصحة في الهاتف.',
      merova: 'يمكن ربط Garmin وFitbit وPolar وXiaomi وAmazfit وApple Watch من شاشة الساعة الذكية في القائمة.',
    },
  },
  'help:question.auctionCoins': {
    he: 'למה אי אפשר להציע את כל המטבעות שלי?',
    en: 'Why can’t I bid all my coins?',
    ar: 'لماذا لا أستطيع المزايدة بكل عملاتي؟',
  },
  'help:help.cantUseAllCoinsInAuctionAnswer': {
    he: 'מטבעות שהצעתם בהצעה מובילה שמורים לה. הם משתחררים כשמישהו מציע יותר.',
    en: 'Coins in a leading bid of yours are set aside for it. They’re freed when someone bids more.',
    ar: 'العملات التي في عرضك المتصدّر محجوزة له، وتتحرر عندما يعرض أحد أكثر.',
  },
  'help:faqExtraHalvren.question.race': {
    he: 'איך משתתפים במרוץ?',
    en: 'How do I take part in a race?',
    ar: 'كيف أشارك في سباق؟',
  },
  'help:faqExtraHalvren.answer.race': {
    he: 'נרשמים ממסך הבית, בוחרים מקצה ויוצאים לדרך בשעת הזינוק.',
    en: 'Register on the home screen, pick a heat and set off at the start time.',
    ar: 'نسجّل من الشاشة الرئيسية، نختار جولة وننطلق في موعد البداية.',
  },
  'help:faqExtraHalvren.answer2.race': { he: 'עוד על המרוצים', en: 'More about races', ar: 'المزيد عن السباقات' },
  'help:faqExtraHalvren.question.join': {
    he: 'איך מצטרפים לבראדל?',
    en: 'How do I join Braddel?',
    ar: 'كيف أنضم إلى برادل؟',
  },
  'help:faqExtraHalvren.answer.join': {
    he: 'הלברן היא התוכנית של חברי בראדל. עדיין לא חברים? אפשר',
    en: 'Halvren is the programme of Braddel’s members. Not one yet? You can',
    ar: 'هالفرن هو برنامج أعضاء برادل. لست عضوًا بعد؟ يمكنك',
  },
  'help:faqExtraHalvren.answer2.join': { he: 'להצטרף באתר.', en: 'join on the website.', ar: 'الانضمام عبر الموقع.' },
  'help:faqExtraHalvren.question.branches': {
    he: 'איך מדברים עם בראדל?',
    en: 'How do I reach Braddel?',
    ar: 'كيف أتواصل مع برادل؟',
  },
  'help:faqExtraHalvren.answer.branches': {
    he: 'בכל שאלה על החברות אפשר',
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
