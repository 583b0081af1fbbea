/*
 * Keeps a feed of notifications for each member and answers the requests that show it, mark an
 * entry as clicked and send news to colleagues. `feedOf` fills a feed from `NOTICES`; from then on
 * `notify` and `markRead` change that same array and its entries in place, so they depend on
 * `feedOf` giving back the same one for a member. The texts of a notice stay in all languages
 * until `getFeed` picks the one of the call.
 */
import { type NotificationDetails, notificationActivityTypes } from '@/features/messaging/notifications/contract';
import type { Edition } from '@/platform/settings/types';
import { defineFeature, HttpFailure } from '../../api/feature';
import { pictureUrl, type Tone } from '../../content/pictures';
import type { Localized } from '../../localized';
import { colleaguesOf, type Member } from '../../people/members';
import { userInfoOf } from '../../people/userInfo';
import { slice, type World } from '../../world';
import { competitionIds } from '../competitions/competitions';

interface Notice {
  hoursAgo: number;
  look: [picture: string, tone: Tone];
  /**
   * The `|` and `^` marks go out to the client unchanged.
   */
  text: Localized;
  /**
   * Says what the notice leads to. `getFeed` spreads it before the entry's own fields, so it
   * cannot replace `notificationId`, `createdAt` or `isRead`.
   */
  details?: NotificationDetails;
  onlyIn?: Edition;
}

const READ_AFTER_HOURS = 24;

/**
 * Listed from newest to oldest, and the feed keeps this order because nothing sorts it.
 */
const NOTICES: Notice[] = [
  {
    hoursAgo: 1,
    look: ['trophy', 'sun'],
    text: {
      he: 'הקבוצה שלך מתקדמת|^בתחרות הקבוצתית^',
      en: 'Your team is moving up in the|^team competition^',
      ar: 'فريقك يتقدم في|^مسابقة الفرق^',
    },
    details: { type: 'COMPETITION', competitionId: competitionIds.teamAverage },
    onlyIn: 'CORVENA_ORG',
  },
  {
    hoursAgo: 2,
    look: ['beach-with-umbrella', 'sky'],
    text: {
      he: 'נפתחה ההרשמה|^להליכת השקיעה^|בטיילת',
      en: 'Registration for the|^sunset walk^|is open',
      ar: 'بدأ التسجيل في|^مشي الغروب^|على الشاطئ',
    },
    details: { activityName: 'ACTIVITY_TYPE_PUBLIC_EVENT', publicEventId: 1 },
  },
  {
    hoursAgo: 7,
    look: ['wrapped-gift', 'rose'],
    text: {
      he: 'מחכה לך|^הטבה חדשה^|בחנות',
      en: 'A|^new offer^|is waiting in the store',
      ar: 'ينتظرك|^عرض جديد^|في المتجر',
    },
    details: { activityType: notificationActivityTypes.COUPON, couponTypeId: 110 },
  },
  {
    hoursAgo: 30,
    look: ['running-shoe', 'mint'],
    text: {
      he: 'איך בוחרים|^נעלי הליכה?^|המדריך המלא',
      en: 'Our guide to choosing|^walking shoes^',
      ar: 'دليلنا لاختيار|^حذاء المشي^',
    },
    details: { type: 'OPEN_URL', url: 'https://guides.example/walking-shoes', businessId: 1 },
  },
  {
    hoursAgo: 120,
    look: ['tear-off-calendar', 'lilac'],
    text: {
      he: 'כל|^אירועי החודש^|במקום אחד',
      en: 'See all of|^this month’s events^',
      ar: 'كل|^فعاليات الشهر^|في مكان واحد',
    },
    details: { type: 'PUBLIC_EVENTS' },
  },
  {
    hoursAgo: 200,
    look: ['love-letter', 'peach'],
    text: {
      he: 'איך האפליקציה?|^נשמח לשמוע ממך^',
      en: 'Enjoying the app?|^Write to us^',
      ar: 'هل يعجبك التطبيق؟|^يسعدنا سماع رأيك^',
    },
    details: { type: 'SEND_MAIL', mailInfo: { mailTo: 'feedback@example.com', subject: 'Feedback' } },
  },
];

/**
 * A notice without `onlyIn` takes the member's own edition as default and so passes the filter.
 * Ids are counted after filtering: in an edition other than `CORVENA_ORG` the sunset walk gets id
 * 1, otherwise 2. With the limit of 24 hours, the notices of 30, 120 and 200 hours start as read,
 * those of 1, 2 and 7 as unread.
 */
const feedOf = slice((member: Member, world: World) =>
  NOTICES.filter(({ onlyIn = member.edition }) => onlyIn === member.edition).map((notice, index) => ({
    notice,
    notificationId: index + 1,
    createdAt: world.now().minus({ hours: notice.hoursAgo }).toISO(),
    isRead: notice.hoursAgo > READ_AFTER_HOURS,
  })),
);

/** Adds news to a member's feed. */
export function notify(
  member: Member,
  world: World,
  news: Omit<Notice, 'hoursAgo' | 'onlyIn'>,
  at = world.now(),
): void {
  const notice = { ...news, hoursAgo: 0 };
  // Goes to the front whatever `at` says, as `at` sets only the time shown. An earlier `at` would
  // therefore stand above newer entries.
  feedOf(member, world).unshift({ notice, notificationId: world.nextId(), createdAt: at.toISO(), isRead: false });
}

/**
 * Shared by a request open to all and one for signed-in members, hence the optional member. With
 * no member or an unknown id nothing changes, and the answer is null all the same.
 */
function markRead(
  { notificationId }: { notificationId?: number },
  { world, member }: { world: World; member?: Member },
) {
  const entry = member && feedOf(member, world).find((candidate) => candidate.notificationId === notificationId);
  if (entry) entry.isRead = true;
  return null;
}

export const notifications = defineFeature({
  open: { setExternalNotificationClicked: markRead },
  signedIn: {
    'screens/notifications/getFeed': (_params, { world, member, language }) => ({
      feed: feedOf(member, world).map(
        ({
          notice: {
            details,
            text,
            look: [of, tone],
          },
          ...entry
        }) => ({
          ...details,
          ...entry,
          text: text[language],
          imageUrl: pictureUrl(world, { of, tone }),
        }),
      ),
    }),

    'screens/notifications/setNotificationClicked': markRead,

    sendadminmsg({ adminMsg }, { world, member }) {
      // Checked before any feed is touched, so a refused sender leaves no message behind.
      if (!userInfoOf(world, member).isAdmin) throw new HttpFailure(403, 'Only an administrator may send messages.');
      // A notice needs a text for each language, and the administrator writes only one, so all
      // three get it as typed.
      const text = { he: adminMsg, en: adminMsg, ar: adminMsg };
      for (const colleague of colleaguesOf(world, member))
        notify(colleague, world, { look: ['megaphone', 'sun'], text });
      return null;
    },
  },
  // The same coupon type as the store notice above.
  samples: () => ({ deliverPush: JSON.stringify({ type: 'COUPON', couponTypeId: 110 }) }),
});
