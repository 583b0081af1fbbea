/*
 * Serves the running group screens from the demo list of groups and remembers, per world, which
 * group a member has joined. The screen handlers read that map to show the member's own group, and
 * refusalOf reads it both to stop a second membership and to count the places taken.
 * joinRunningGroup checks nothing itself, so refusalOf has to be asked first.
 */
import {
  RUNNING_GROUPS_PAGE_SIZE,
  type RunningGroup,
  runningGroupPurchaseErrorCodes as errorCodes,
} from '@/features/groups/running/contract';
import { type Call, defineFeature, refuse, succeed } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import type { Member } from '../../people/members';
import { PEOPLE } from '../../people/names';
import { slice, type World } from '../../world';
import { DEMO_RUNNING_GROUPS, type DemoRunningGroup, RUNNING_GROUP_DESCRIPTION } from './demoRunningGroups';

export const PRICE_SHEKELS = 99;
const TRAINING_MINUTES = 90;

/** The running group that each member has paid for, by user id. */
const subscriptionsOf = slice((_world: World) => new Map<number, number>());

/**
 * Accepts undefined, so the lookup of a member without a subscription can be passed straight in
 * and finds no group.
 */
const findRunningGroup = (groupId?: number) => DEMO_RUNNING_GROUPS.find((group) => group.groupId === groupId);

/** Why the member may not join, if there is a reason. */
export function refusalOf(world: World, member: Member, groupId: number): number | undefined {
  const group = findRunningGroup(groupId);
  const subscriptions = subscriptionsOf(world);
  const own = subscriptions.get(member.userId);
  if (member.edition !== 'HALVREN') return errorCodes.HALVREN_NOT_ELIGIBLE;
  if (!group) return errorCodes.GROUP_NOT_ACTIVE;
  // Tested before the places are counted: a member of a full group hears of the membership, not
  // that the group is full.
  if (own) return own === groupId ? errorCodes.USER_ALREADY_IN_GROUP : errorCodes.USER_ALREADY_IN_DIFFERENT_GROUP;
  // Joins booked in this world count against freePlaces: with 2 free places, two joins give 2 >= 2
  // and a third member is refused.
  const taken = [...subscriptions.values()].filter((other) => other === groupId).length;
  return taken >= group.freePlaces ? errorCodes.THE_GROUP_IS_ALREADY_FULL : undefined;
}

/** Registers a member who has paid. */
export function joinRunningGroup(world: World, member: Member, groupId: number): void {
  // One entry per member: a second call would replace the earlier group.
  subscriptionsOf(world).set(member.userId, groupId);
}

function nextTrainingOf({ weekdays, startHour }: DemoRunningGroup, world: World): string | undefined {
  const now = world.now();
  // Day 7 is included for a group that trains only on today's weekday and has already started.
  // Luxon numbers Monday 1 to Sunday 7, while the groups count from Sunday as 1: Sunday gives 7 %
  // 7 + 1 = 1, Saturday 7.
  return Array.from({ length: 8 }, (_, days) => now.startOf('day').plus({ days }).set({ hour: startHour }))
    .find((start) => start > now && weekdays.includes((start.weekday % 7) + 1))
    ?.toISO();
}

function toRecord(group: DemoRunningGroup, { world, language }: Call): RunningGroup {
  const hour = (value: number) => String(value).padStart(2, '0');
  // Has to agree with TRAINING_MINUTES: a startHour of 9 gives 09:00 to 10:30.
  const hours = { start: `${hour(group.startHour)}:00`, end: `${hour(group.startHour + 1)}:30` };
  return {
    groupId: group.groupId,
    groupName: group.name[language],
    location: group.location[language],
    image: pictureUrl(world, { of: group.pictures, tone: group.tone, ratio: 2.1 }),
    schedule: Object.fromEntries(group.weekdays.map((weekday) => [weekday, [hours]])),
  };
}

export const runningGroups = defineFeature({
  signedIn: {
    'screens/runningGroups/getScreenData'({ lastGroupId }, call) {
      const own = findRunningGroup(subscriptionsOf(call.world).get(call.member.userId));
      // Pages by the last id received, which needs the demo list in ascending order of groupId.
      const rest = DEMO_RUNNING_GROUPS.filter(({ groupId }) => groupId > (lastGroupId ?? 0));
      return succeed({
        groups: rest.slice(0, RUNNING_GROUPS_PAGE_SIZE).map((group) => toRecord(group, call)),
        price: PRICE_SHEKELS,
        mainRunningGroupInfo: own && toRecord(own, call),
        userRunningGroupNextEventDate: own && nextTrainingOf(own, call.world),
        userRunningGroupNextEventDuration: TRAINING_MINUTES,
      });
    },
    'screens/runningGroup/getScreenData'({ groupId }, call) {
      const { world, member, language } = call;
      const group = findRunningGroup(groupId);
      if (!group) return refuse(errorCodes.GROUP_NOT_ACTIVE);
      const { image, groupName, location, schedule } = toRecord(group, call);
      return succeed({
        groupImage: image,
        groupName,
        location,
        schedule,
        trainerName: PEOPLE[groupId % PEOPLE.length]?.name[language],
        description: RUNNING_GROUP_DESCRIPTION[language],
        nextEventDate: nextTrainingOf(group, world),
        price: PRICE_SHEKELS,
        isUserRegisteredToGroup: subscriptionsOf(world).get(member.userId) === groupId,
      });
    },
    'screens/runningGroup/validateIsCanJoinGroup': ({ groupId }, { world, member }) => ({
      errorCode: refusalOf(world, member, groupId),
    }),
  },
});
