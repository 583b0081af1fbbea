import type { TextTable } from '../types';

/** Finding, joining, creating, editing and leaving a group. */
export const groupMembershipTexts = {
  'Groups:searchGroup.text': { he: 'חיפוש לפי שם הקבוצה', en: 'Search by group name', ar: 'البحث باسم المجموعة' },
  'Groups:searchGroup.intro.title': {
    he: 'איזו קבוצה נחפש?',
    en: 'Looking for a group?',
    ar: 'ما المجموعة التي نبحث عنها؟',
  },
  'Groups:searchGroup.intro.description': {
    he: 'מקלידים את שם הקבוצה, ומצטרפים עם הסיסמה שקיבלת מאחד החברים.',
    en: 'Type its name, then join with the password you got from one of its members.',
    ar: 'نكتب اسمها، ثم ننضم بكلمة المرور التي وصلت من أحد أعضائها.',
  },
  'Groups:searchGroup.noResults.title': {
    he: 'לא מצאנו קבוצה כזו',
    en: 'No group by that name',
    ar: 'لم نجد مجموعة بهذا الاسم',
  },
  'Groups:searchGroup.noResults.description': {
    he: 'כדאי לבדוק את האיות, או לנסות חלק מהשם.',
    en: 'Check the spelling, or try just part of the name.',
    ar: 'يُرجى التحقق من الكتابة أو تجربة جزء من الاسم.',
  },
  'Groups:searchGroup.groupMembersText': {
    he: { default: 'חברים בקבוצה: {{count}}', merova: '{{name}} ({{count}})' },
    en: { default: 'Members: {{count}}', merova: '{{name}} ({{count}})' },
    ar: { default: 'عدد الأعضاء: {{count}}', merova: '{{name}} ({{count}})' },
  },
  'Groups:searchGroup.ModalJoinGroupBody.GROUP_DOESNT_EXIST': {
    he: 'הקבוצה הזו כבר לא קיימת',
    en: 'This group no longer exists',
    ar: 'هذه المجموعة لم تعد موجودة',
  },
  'Groups:searchGroup.ModalJoinGroupBody.INCORRECT_PASSWORD': {
    he: 'הסיסמה לא נכונה',
    en: 'That password isn’t right',
    ar: 'كلمة المرور غير صحيحة',
  },
  'Groups:searchGroup.ModalJoinGroupBody.JOIN_GROUP_IS_NOT_ALLOWED': {
    he: 'הקבוצה הזו סגורה להצטרפות',
    en: 'This group isn’t open to new members',
    ar: 'هذه المجموعة مغلقة أمام أعضاء جدد',
  },
  'Groups:searchGroup.ModalJoinGroupBody.PASSWORD_EMPTY': {
    he: 'צריך להקליד את סיסמת הקבוצה',
    en: 'Please enter the group’s password',
    ar: 'يُرجى إدخال كلمة مرور المجموعة',
  },
  'Groups:searchGroup.ModalJoinGroupBody.default': {
    he: 'ההצטרפות לא הצליחה. כדאי לנסות שוב.',
    en: 'We couldn’t add you. Please try again.',
    ar: 'تعذّر الانضمام. يُرجى المحاولة مجددًا.',
  },
  'Groups:searchGroup.ModalJoinGroupBody.cancel': { he: 'ביטול', en: 'Cancel', ar: 'إلغاء' },
  'Groups:modalJoinGroupBody.GoodYouCame': { he: 'טוב שבאת!', en: 'Glad you’re here!', ar: 'أهلًا بك!' },
  'Groups:modalJoinGroupBody.WhatIsLeftTop': { he: 'כדי להצטרף לקבוצה', en: 'To join', ar: 'للانضمام إلى مجموعة' },
  'Groups:modalJoinGroupBody.WhatIsLeftBot': {
    he: 'נשאר רק להקליד את הסיסמה',
    en: 'just enter the group’s password',
    ar: 'بقي فقط إدخال كلمة المرور',
  },
  'CorvenaOrg:Groups:modalJoinGroupBody.WhatIsLeftBot': {
    he: 'מקלידים את הסיסמה שקיבלת מהקבוצה',
    en: 'enter the password its members gave you',
    ar: 'يلزم إدخال كلمة المرور التي وصلتك من أعضائها',
  },
  'groups:modalJoinGroupBody.textInputPendrix': { he: 'סיסמת הקבוצה', en: 'Group password', ar: 'كلمة مرور المجموعة' },
  'groups:groups.commonModal': { he: 'הצטרפות', en: 'Join', ar: 'انضمام' },
  'groups:groupsMerova.commonModal': { he: 'הצטרפות לקבוצה', en: 'Join the group', ar: 'الانضمام للمجموعة' },
  'CorvenaOrg:modalJoinGroup.okButton': { he: 'הצטרפות', en: 'Join', ar: 'انضمام' },
  'CorvenaOrg:modalJoinGroup.cancelButton': { he: 'לא עכשיו', en: 'Not now', ar: 'ليس الآن' },

  'newGroup:newGroup.title': { he: 'איך נקרא לקבוצה?', en: 'What’s your group called?', ar: 'ماذا نسمّي المجموعة؟' },
  'newGroup:newGroup.description': {
    he: 'בוחרים שם, מזמינים חברים ורואים מי צועד הכי הרבה.',
    en: 'Pick a name, invite your friends and see who walks the most.',
    ar: 'نختار اسمًا وندعو الأصدقاء ونكتشف من يمشي أكثر.',
  },
  'newGroup:newGroup.inputTitle': { he: 'שם הקבוצה', en: 'Group name', ar: 'اسم المجموعة' },
  'CorvenaOrg.newGroup:newGroup.inputTitle': {
    he: 'שם לקבוצה החדשה',
    en: 'Name of the new group',
    ar: 'اسم المجموعة الجديدة',
  },
  'newGroup:newGroup.buttonCreate': { he: 'יצירת הקבוצה', en: 'Create group', ar: 'إنشاء المجموعة' },
  'newGroup:newGroup.errorText.nameAlreadyExists': {
    he: 'כבר יש קבוצה בשם הזה',
    en: 'A group with this name already exists',
    ar: 'توجد مجموعة بهذا الاسم',
  },
  'newGroup:newGroup.errorText.noName': {
    he: 'צריך לתת לקבוצה שם',
    en: 'Please give your group a name',
    ar: 'يُرجى إدخال اسم للمجموعة',
  },
  'newGroup:newGroup.errorText.descTooLong': {
    he: 'תיאור הקבוצה ארוך מדי',
    en: 'The description is too long',
    ar: 'وصف المجموعة طويل جدًا',
  },
  'newGroup:newGroup.errorText.nameTooLong': {
    he: 'השם ארוך מדי: עד 15 תווים',
    en: 'That name is too long: 15 characters at most',
    ar: 'الاسم طويل جدًا: 15 حرفًا كحد أقصى',
  },
  'newGroup:newGroup.errorText.default': {
    he: 'לא הצלחנו ליצור את הקבוצה. כדאי לנסות שוב.',
    en: 'We couldn’t create the group. Please try again.',
    ar: 'تعذّر إنشاء المجموعة. يُرجى المحاولة مجددًا.',
  },
  'groupNewMerova:topBar.title': { he: 'קבוצה חדשה', en: 'New group', ar: 'مجموعة جديدة' },
  'groupNewMerova:title': { he: 'קבוצה משלך', en: 'A group of your own', ar: 'مجموعة خاصة بك' },
  'groupNewMerova:newGroupName.input.label': { he: 'שם הקבוצה', en: 'Group name', ar: 'اسم المجموعة' },
  'groupNewMerova:newGroup.buttonCreate': { he: 'יצירת קבוצה', en: 'Create the group', ar: 'إنشاء المجموعة' },

  'CorvenaOrg.Group:details.name.label': { he: 'שם הקבוצה', en: 'Group name', ar: 'اسم المجموعة' },
  'CorvenaOrg.Group:details.description.label': { he: 'תיאור', en: 'Description', ar: 'الوصف' },
  'groupDetails:edit': { he: 'עריכה', en: 'Edit', ar: 'تعديل' },
  'groupDetails:save': { he: 'שמירה', en: 'Save', ar: 'حفظ' },
  'groupDetails:saveFailed': {
    he: 'השינויים לא נשמרו. כדאי לנסות שוב.',
    en: 'Your changes weren’t saved. Please try again.',
    ar: 'لم تُحفظ التغييرات. يُرجى المحاولة مجددًا.',
  },
  'groupDetails:descriptionKept': {
    he: 'אי אפשר למחוק את התיאור, ולכן הקודם נשאר.',
    en: 'The description can’t be removed, so the previous one stays.',
    ar: 'لا يمكن حذف الوصف، لذلك بقي الوصف السابق.',
  },
  'groupDetails:noDescription': { he: 'עוד אין לקבוצה תיאור', en: 'No description yet', ar: 'لا يوجد وصف بعد' },
  'groupDetails:members': { he: 'חברי הקבוצה ({{count}})', en: 'Members ({{count}})', ar: 'الأعضاء ({{count}})' },
  'groupSettingsMerova:joinGroupCode': { he: 'סיסמת הקבוצה', en: 'Group password', ar: 'كلمة مرور المجموعة' },
  'groupSettingsMerova:groupMemberList': {
    he: 'חברי הקבוצה ({{numberOfMembers}})',
    en: 'Group members ({{numberOfMembers}})',
    ar: 'أعضاء المجموعة ({{numberOfMembers}})',
  },
  'groupSettingsMerova:leaveGroupButtonText': { he: 'עזיבת הקבוצה', en: 'Leave group', ar: 'مغادرة المجموعة' },
  'groupSettingsMerova:modalLeaveGroup:title': {
    he: 'לעזוב כבר עכשיו?',
    en: 'Leaving so soon?',
    ar: 'بهذه السرعة؟',
  },
  'groupSettingsMerova:modalLeaveGroup:description': {
    he: 'באמת לעזוב את הקבוצה',
    en: 'Do you really want to leave',
    ar: 'تأكيد الخروج من مجموعة',
  },
  'Groups:modalLeaveGroup.groupName': { he: '{{groupName}}?', en: '{{groupName}}?', ar: '{{groupName}}؟' },
  'groupSettingsMerova:modalLeaveGroup:backText': {
    he: 'להישאר בקבוצה',
    en: 'Stay in the group',
    ar: 'البقاء في المجموعة',
  },
  'groupSettingsMerova:modalLeaveGroup:leave': { he: 'לעזוב', en: 'Leave', ar: 'مغادرة' },

  'corvenaOrg:EditGroupDetails.backButton.text': { he: 'תמונת הקבוצה', en: 'Team picture', ar: 'صورة الفريق' },
  'corvenaOrg:EditGroupDetails.mainText': {
    he: 'התמונה תופיע ליד שם הקבוצה בתחרות, וכל המשתתפים יוכלו לראות אותה.',
    en: 'Everyone in the competition sees this picture beside your team’s name.',
    ar: 'تظهر هذه الصورة بجانب اسم فريقك في المسابقة، ويراها جميع المشاركين.',
  },
  'corvenaOrg:EditGroupDetails.failed': {
    he: 'לא הצלחנו לעדכן את התמונה',
    en: 'We couldn’t update the picture',
    ar: 'تعذّر تحديث الصورة',
  },
  'corvenaOrg:changePhoto.link': { he: 'בחירת תמונה', en: 'Choose a picture', ar: 'اختيار صورة' },
} satisfies TextTable;
