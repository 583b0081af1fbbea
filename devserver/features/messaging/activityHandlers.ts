import { activityEventTypes as types } from '@/features/messaging/activity/contract';
import { defineFeature } from '../../api/feature';
import type { Localized } from '../../localized';
import { colleaguesOf } from '../../people/members';
import { findGroup, groupsOf, peopleIn } from '../groups/groups';

const MINUTES_APART = 17;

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

export const activityFeed = defineFeature({
  signedIn: {
    getEventsForList({ groupId, segmentId, isAllPendrix }, { world, member, language }) {
      const group = groupId === null ? undefined : findGroup(groupsOf(world, member), groupId);
      const outsideGroups = isAllPendrix || segmentId !== null ? colleaguesOf(world, member) : [member];
      const people = group ? peopleIn(world, member, group) : outsideGroups;
      const events = people.flatMap(({ name }, index) => {
        const deed = DEEDS[index % DEEDS.length];
        const createdAt = world
          .now()
          .minus({ minutes: (index + 1) * MINUTES_APART })
          .toISO();
        return deed ? { eventType: deed[0], displayMsg: deed[1][language], name: name[language], createdAt } : [];
      });
      return { events };
    },
  },
});
