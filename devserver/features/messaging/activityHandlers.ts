/*
 * Builds the activity list for a group, a segment or the member alone. The member's own events
 * come from their deposits and purchases, while the other people get invented deeds by their
 * position in the list. Both kinds are merged and sorted at the end, newest first.
 */
import { activityEventTypes as types, type EventsListItem } from '@/features/messaging/activity/contract';
import { type Call, defineFeature } from '../../api/feature';
import type { Localized } from '../../localized';
import { colleaguesOf } from '../../people/members';
import { purchasesOf } from '../coupons/myCoupons/purchases';
import { findGroup, groupsOf, peopleIn } from '../groups/groups';
import { ledgerOf } from '../steps/ledger';

const MINUTES_APART = 17;

/** What the others did is made up. */
const DEEDS: [eventType: number, message: Localized][] = [
  [
    types.DEPOSIT,
    { he: '8,400 צעדים הפכו ל־84 מטבעות', en: 'Turned 8,400 steps into 84 coins', ar: '8,400 خطوة صارت 84 عملة' },
  ],
  [types.GOAL, { he: 'היעד היומי הושג', en: 'Reached the daily goal', ar: 'تم بلوغ الهدف اليومي' }],
  [
    types.PURCHASE,
    { he: 'קופון חדש לקפה ומאפה', en: 'Got a coupon for coffee and a pastry', ar: 'قسيمة جديدة لقهوة ومعجنات' },
  ],
  [types.JOINED, { he: 'הצטרפות לקבוצת הליכה', en: 'Joined a walking group', ar: 'انضمام إلى مجموعة مشي' }],
  [types.DONATION, { he: 'תרומה של 50 מטבעות', en: 'Donated 50 coins', ar: 'تبرّع بـ50 عملة' }],
];

/** What the member has really done. */
function ownEventsOf({ world, member, language }: Call): EventsListItem[] {
  const name = member.name[language];
  const deposits = ledgerOf(member, world).deposits.map(({ at, ...sums }) => {
    // The 'en' format applies in all three languages, so 8400 reads "8,400" as in the invented
    // messages.
    const [steps, coins] = [sums.steps.toLocaleString('en'), sums.coins.toLocaleString('en')];
    const displayMsg = {
      he: `${steps} צעדים הפכו ל־${coins} מטבעות`,
      en: `Turned ${steps} steps into ${coins} coins`,
      ar: `${steps} خطوة صارت ${coins} عملة`,
    }[language];
    return { eventType: types.DEPOSIT, displayMsg, name, createdAt: new Date(at).toISOString() };
  });
  const purchases = purchasesOf(member, world).map(({ offer: { title }, createdAt }) => {
    const displayMsg = { he: `קופון חדש: ${title.he}`, en: `New coupon: ${title.en}`, ar: `قسيمة جديدة: ${title.ar}` }[
      language
    ];
    return { eventType: types.PURCHASE, displayMsg, name, createdAt };
  });
  // Not in order of time; getEventsForList sorts after adding the others.
  return [...deposits, ...purchases];
}

export const activityFeed = defineFeature({
  signedIn: {
    getEventsForList({ groupId, segmentId, isAllPendrix }, call) {
      const { world, member, language } = call;
      // A groupId that finds no group ends up like null: the choice falls to outsideGroups.
      const group = groupId === null ? undefined : findGroup(groupsOf(world, member), groupId);
      // The || binds before the ?:, so either condition brings in the colleagues. Otherwise the
      // list is just the member and holds their own events alone.
      const outsideGroups = isAllPendrix || segmentId !== null ? colleaguesOf(world, member) : [member];
      const people = group ? peopleIn(world, member, group) : outsideGroups;
      const others = people.flatMap(({ name, userId }, index) => {
        if (userId === member.userId) return [];
        // Repeats after five people: index 5 gets the same deed as index 0.
        const deed = DEEDS[index % DEEDS.length];
        // Counted back from now at each request: index 0 is 17 minutes ago, index 2 is 51. The
        // member's own position is skipped but still takes up its 17 minutes.
        const createdAt = world
          .now()
          .minus({ minutes: (index + 1) * MINUTES_APART })
          .toISO();
        return deed ? { eventType: deed[0], displayMsg: deed[1][language], name: name[language], createdAt } : [];
      });
      // Compares by object, so own events appear when the list holds this very member, not a copy.
      const events = people.includes(member) ? [...ownEventsOf(call), ...others] : others;
      return { events: events.sort((a, b) => Date.parse(b.createdAt ?? '') - Date.parse(a.createdAt ?? '')) };
    },
  },
});
