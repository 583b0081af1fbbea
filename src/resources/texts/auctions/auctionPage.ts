/*
 * Holds the wording of a single auction's screen in Hebrew, English and Arabic, from the bid list
 * and countdown through placing a bid to the error, sprint and phone number dialogs. The table is
 * plain data: it picks no language and fills no placeholder, so the code that looks up a key has
 * to do both. Each entry carries the three languages side by side, and a sentence with a
 * double-brace placeholder needs the same value in all of them. Several dialogs are split over
 * numbered or suffixed keys, so their pieces have to be read together when one is reworded.
 */
import type { TextTable } from '../types';

/**
 * The satisfies check tests the entries against TextTable without widening the type, so the exact
 * keys stay known to the compiler. Spelling matters in lookups: "More" sits under
 * AuctionInfo:closeButton.open but "Less" under CouponInfo:closeButton.close, and the confirmModal
 * keys have a dot after AuctionInfo. Placeholder names are part of the contract too: the offers
 * links take business, while popover.text5 takes businessName. With a bidStep of 50 the English
 * button suffix reads (+50). In errorCode4 the same value carries a form after the colon, "coins"
 * in Hebrew and English but "of coins" in Arabic, so keep the forms separate when editing.
 */
export const auctionPageTexts = {
  'AuctionInfo:TopBar.title': { he: 'מכרז', en: 'Auction', ar: 'مزاد' },
  'AuctionInfo:TopBar.subTitle': { he: 'ההצעה הגבוהה זוכה', en: 'The highest bid wins', ar: 'أعلى مزايدة تفوز' },
  'AuctionInfo:refresh': { he: 'רענון ההצעות', en: 'Refresh the bids', ar: 'تحديث المزايدات' },
  'AuctionInfo:sold': { he: 'נמכר', en: 'SOLD', ar: 'تم البيع' },
  'AuctionInfo:closeButton.open': { he: 'עוד פרטים', en: 'More', ar: 'المزيد' },
  'CouponInfo:closeButton.close': { he: 'פחות פרטים', en: 'Less', ar: 'أقل' },
  'AuctionInfo:winner.title': { he: 'ההצעה הזוכה', en: 'The winning bid', ar: 'المزايدة الفائزة' },
  'AuctionInfo:winner.leadingBid': { he: 'ההצעה המובילה', en: 'Leading bid', ar: 'أعلى مزايدة' },
  'AuctionInfo:winner.previousBids': { he: 'ההצעות עד כה', en: 'Bids so far', ar: 'المزايدات حتى الآن' },
  'AuctionInfo:noBids': { he: 'לא הוגשו הצעות', en: 'No bids have been placed', ar: 'لم تُقدَّم أي مزايدات' },
  'AuctionInfo:endAt.text': { he: 'המכרז מסתיים בעוד', en: 'The auction ends in', ar: 'ينتهي المزاد بعد' },
  'AuctionInfo:finish.text': { he: 'המכרז הסתיים', en: 'This auction has ended', ar: 'انتهى المزاد' },
  'AuctionInfo:showMeMoreFromBusiness': {
    he: 'עוד הטבות של {{business}}',
    en: 'More offers from {{business}}',
    ar: 'عروض أخرى من {{business}}',
  },
  'AuctionInfo:showMeMoreFromBusinessNew': {
    he: 'לכל ההטבות של {{business}}',
    en: 'See all offers from {{business}}',
    ar: 'كل عروض {{business}}',
  },

  'AuctionInfo:addBid.button': { he: 'הגשת הצעה', en: 'Place a bid', ar: 'تقديم مزايدة' },
  'AuctionInfo:addBid.button.bidStep': { he: '(עוד {{bidStep}})', en: '(+{{bidStep}})', ar: '(بزيادة {{bidStep}})' },
  'AuctionInfo:popover.text1': { he: 'המטבעות שלך', en: 'Your coins', ar: 'عملاتك' },
  'AuctionInfo:popover.text2': { he: 'ההצעה המובילה', en: 'Leading bid', ar: 'أعلى مزايدة' },
  'AuctionInfo:popover.text3New': {
    he: 'עוד אין לך מספיק מטבעות כדי לעקוף את ההצעה המובילה',
    en: 'You don’t have enough coins to beat the leading bid yet',
    ar: 'ليست لديك بعد عملات كافية لتجاوز أعلى مزايدة',
  },
  'AuctionInfo:popover.text4': {
    he: 'בכמה להעלות את ההצעה?',
    en: 'Raise the bid by how much?',
    ar: 'بكم نرفع المزايدة؟',
  },
  'AuctionInfo:popover.text5': {
    he: 'להטבות של {{businessName}}',
    en: 'See offers from {{businessName}}',
    ar: 'إلى عروض {{businessName}}',
  },

  'AuctionInfo:approveBidModal.title': { he: 'ההצעה שלך', en: 'Your bid', ar: 'مزايدتك' },
  /** @provisional Money */
  'AuctionInfo:approveBidModal.footerText': {
    he: 'המטבעות יורדים מהיתרה רק אם ההצעה שלך זוכה.',
    en: 'Coins leave your balance only if your bid wins.',
    ar: 'تُخصم العملات من رصيدك فقط إذا فازت مزايدتك.',
  },
  'AuctionInfo.confirmModal.dontShowAgain': {
    he: 'לא להציג שוב',
    en: 'Don’t show this again',
    ar: 'عدم الإظهار مرة أخرى',
  },
  'AuctionInfo.confirmModal.ok': { he: 'אישור', en: 'Confirm', ar: 'تأكيد' },
  'AuctionInfo.confirmModal.cancel': { he: 'ביטול', en: 'Cancel', ar: 'إلغاء' },

  'AuctionInfo:modal.button': { he: 'הבנתי', en: 'Got it', ar: 'حسنًا' },
  'AuctionInfo:modalAuctionError.errorCode1': {
    he: 'הצעה בסכום הזה בדיוק הוגשה רגע לפניך',
    en: 'Someone bid this very amount a moment before you',
    ar: 'قُدّمت مزايدة بالمبلغ نفسه قبلك بلحظة',
  },
  'AuctionInfo:modalAuctionError.errorCode2': {
    he: 'המכרז כבר הסתיים',
    en: 'This auction has already ended',
    ar: 'لقد انتهى هذا المزاد',
  },
  'AuctionInfo:modalAuctionError.errorCode3': {
    he: 'המכרז עוד לא נפתח',
    en: 'This auction hasn’t opened yet',
    ar: 'لم يبدأ هذا المزاد بعد',
  },
  'AuctionInfo:modalAuctionError.errorCode4': {
    he: 'בינתיים הוגשה הצעה גבוהה יותר. אפשר לעקוף אותה בעוד {{bidStep:coins}}',
    en: 'A higher bid just came in. You can top it by {{bidStep:coins}}',
    ar: 'قُدّمت للتو مزايدة أعلى. يمكنك تجاوزها بزيادة {{bidStep:of coins}}',
  },
  'AuctionInfo:modalAuctionError.errorCode5': {
    he: 'אין לך מספיק מטבעות להצעה הזו',
    en: 'You don’t have enough coins for this bid',
    ar: 'ليست لديك عملات كافية لهذه المزايدة',
  },
  'AuctionInfo:modalAuctionError.errorCode5.secondText': {
    he: 'במכרז ספרינט נחשבים רק המטבעות שצברת מתחילת הספרינט.',
    en: 'A sprint auction counts only the coins you earned since the sprint began.',
    ar: 'في المزاد السريع تُحتسب فقط العملات التي جُمعت منذ بداية فترته.',
  },
  'AuctionInfo:modalAuctionError.errorCode6': {
    he: 'ההצעה שלך כבר מובילה',
    en: 'Your bid is already in the lead',
    ar: 'مزايدتك في الصدارة بالفعل',
  },
  'AuctionInfo:modalAuctionError.errorCode6.corvenaOrg.title': {
    he: 'ההצעה שלך מובילה!',
    en: 'You’re in the lead!',
    ar: 'مزايدتك في الصدارة!',
  },
  'AuctionInfo:modalAuctionError.errorCode6.corvenaOrg': {
    he: 'אין צורך להציע שוב. אם יעקפו אותך, אפשר יהיה להעלות את ההצעה.',
    en: 'No need to bid again. If someone overtakes you, you can raise your bid.',
    ar: 'لا حاجة إلى مزايدة جديدة. إذا تجاوزك أحد، يمكنك رفع مزايدتك.',
  },
  'AuctionInfo:modalAuctionError.errorCode7': {
    he: 'לא הצלחנו להגיש את ההצעה. כדאי לנסות שוב',
    en: 'We couldn’t place your bid. Please try again',
    ar: 'تعذّر تقديم مزايدتك. يُرجى المحاولة مرة أخرى',
  },

  'AuctionInfo:modalSprintAuctionInfo.text1': {
    he: 'זהו מכרז ספרינט',
    en: 'This is a sprint auction',
    ar: 'هذا مزاد سريع',
  },
  'AuctionInfo:modalSprintAuctionInfo.text2': {
    he: 'אפשר להציע בו רק מטבעות שצברת',
    en: 'You can bid only the coins you have earned',
    ar: 'يمكنك المزايدة فقط بالعملات التي جُمعت',
  },
  'AuctionInfo:modalSprintAuctionInfo.date': { he: 'מאז {{date}}', en: 'since {{date}}', ar: 'منذ {{date}}' },
  'AuctionInfo:modalSprintAuctionInfo.text3': { he: 'למה ספרינט?', en: 'Why a sprint?', ar: 'لماذا مزاد سريع؟' },
  'AuctionInfo:modalSprintAuctionInfo.text4': {
    he: 'כך כולם יוצאים מאותו קו זינוק, וגם למי שרק הצטרפו יש סיכוי לזכות.',
    en: 'Everyone sets off from the same starting line, so newcomers have a real chance too.',
    ar: 'ينطلق الجميع من خط البداية نفسه، فتكون للمنضمين الجدد فرصة حقيقية أيضًا.',
  },
  'AuctionInfo:modalSprintAuctionInfo.closebtn': { he: 'הבנתי', en: 'Got it', ar: 'حسنًا' },

  'AuctionInfo:modalPhoneInput.title': {
    he: 'איך נשיג אותך במקרה של זכייה?',
    en: 'How do we reach you if you win?',
    ar: 'كيف نصل إليك عند الفوز؟',
  },
  /** @provisional Consent and privacy */
  'AuctionInfo:modalPhoneInput.text': {
    he: 'המספר ישמש רק לתיאום מסירת הפרס.',
    en: 'We use your number only to arrange the prize.',
    ar: 'نستخدم رقمك فقط لتنسيق تسليم الجائزة.',
  },
  'AuctionInfo:modalPhoneInput.label': { he: 'מספר טלפון נייד', en: 'Mobile number', ar: 'رقم الهاتف المحمول' },
  'AuctionInfo:modalPhoneInput.error': {
    he: 'יש להזין מספר נייד תקין',
    en: 'Enter a valid mobile number',
    ar: 'يُرجى إدخال رقم محمول صحيح',
  },
  'AuctionInfo:modalPhoneInput.ok': { he: 'שליחת ההצעה', en: 'Send my bid', ar: 'إرسال مزايدتي' },
  'AuctionInfo:modalPhoneInput.withoutPhone': {
    he: 'להציע בלי מספר',
    en: 'Bid without a number',
    ar: 'المزايدة دون رقم',
  },
} satisfies TextTable;
