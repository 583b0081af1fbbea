/*
 * Answers the requests about public events: two lists, the page of one event, and the form with
 * which a participant confirms having been there. Lists and page build on the same
 * `eventRecordOf`, the lists cutting it down with `summaryOf`. Confirming is the one request that
 * changes anything: it adds to the world's list of confirmations and to the member's coins.
 */
import {
  ALL_CATEGORIES,
  confirmParticipationErrorCodes as codes,
  type PublicEvent,
  type PublicEventSummary,
} from '@/features/messaging/events/contract';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { slice, type World } from '../../world';
import { CATEGORIES, eventRecordOf, EVENTS, isOver } from './demoEvents';

/**
 * Tested after the input is put in capitals, so `walk25` passes. The anchors turn away `WALK5` and
 * `WALK250`.
 */
const VALID_CODE = /^WALK\d{2}$/;

const FORM = {
  title: { he: 'אישור השתתפות', en: 'Confirm participation', ar: 'تأكيد المشاركة' },
  description: {
    he: 'הקוד מופיע על הצמיד שקיבלת בכניסה לאירוע.',
    en: 'Your code is on the wristband you got at the entrance.',
    ar: 'الرمز مكتوب على السوار الذي يُعطى عند المدخل.',
  },
  question: { he: 'קוד השתתפות', en: 'Participation code', ar: 'رمز المشاركة' },
};

/**
 * One list for all events and members of a world. The checks on a repeated member and a repeated
 * code both read it, so a confirmation has to be pushed here to count.
 */
const confirmationsOf = slice((_world: World): { eventId: number; userId: number; code: string }[] => []);

const findEvent = (publicEventId: number) => EVENTS.find(({ id }) => id === publicEventId);

/** What a list tells of an event. Its page asks for the rest. */
const summaryOf = (event: PublicEvent): PublicEventSummary => ({
  public_event_id: event.public_event_id,
  title: event.title,
  location: event.location,
  time_display_short: event.time_display_short,
  image_url_small: event.image_url_small,
  isEventEnded: event.isEventEnded,
});

export const publicEvents = defineFeature({
  signedIn: {
    getpublicevents({ lastPublicEventId, categoriesArr }, call) {
      // `Number` lets ids that arrive as text match the numeric `categoryId`. An empty choice
      // matches no event, though the categories are still answered.
      const wanted = new Set(categoriesArr.map(Number));
      // On the first day, all categories after id 2 give event 3 alone, since event 4 is already
      // over. Without a last id the list starts from the beginning.
      const events = EVENTS.filter((event) => !isOver(event, call.world) && event.id > (lastPublicEventId ?? 0)).filter(
        ({ categoryId }) => wanted.has(ALL_CATEGORIES) || wanted.has(categoryId),
      );
      return {
        publicEvents: events.map((event) => summaryOf(eventRecordOf(event, call))),
        categories: CATEGORIES.map(({ id, name }) => ({ id, name: name[call.language] })),
      };
    },

    // Keeps events that are over, unlike the list above; `isEventEnded` tells them apart.
    getPublicEventsCorvena: (_params, call) => ({
      publicEvents: EVENTS.map((event) => summaryOf(eventRecordOf(event, call))),
    }),

    getPublicEvent({ publicEventId }, call) {
      const event = findEvent(publicEventId);
      return { publicEvent: event && eventRecordOf(event, call) };
    },

    'screens/publicEventParticipationConfirmation/getData': ({ publicEventId }, { language }) =>
      findEvent(publicEventId)
        ? succeed({
            title: FORM.title[language],
            description: FORM.description[language],
            questionPlaceholder: FORM.question[language],
          })
        : refuse(codes.USER_CANT_CONFIRM_EVENT),

    'screens/publicEventParticipationConfirmation/confirmParticipation'(params, { world, member }) {
      const event = findEvent(params.publicEventId);
      const code = params.participationIdentifier.toUpperCase();
      // For an unknown event the id is undefined and nothing matches; the check on `event` below
      // then refuses.
      const earlier = confirmationsOf(world).filter(({ eventId }) => eventId === event?.id);
      if (!code) return refuse(codes.NO_PARTICIPATION_IDENTIFIER);
      if (!event?.fields.confirmation_reward_attributes) return refuse(codes.USER_CANT_CONFIRM_EVENT);
      if (isOver(event, world)) return refuse(codes.CONFIRM_AFTER_END_DATE);
      // Comes before the checks on the code, so a member who has confirmed hears that, whatever is
      // typed now.
      if (earlier.some(({ userId }) => userId === member.userId)) return refuse(codes.USER_ALREADY_CONFIRM);
      if (!VALID_CODE.test(code)) return refuse(codes.PARTICIPATION_IDENTIFIER_NOT_VALID);
      // Codes are used up per event: `WALK25` taken at one event still works at another.
      if (earlier.some((other) => other.code === code)) return refuse(codes.PARTICIPATION_IDENTIFIER_ALREADY_CONFIRM);
      confirmationsOf(world).push({ eventId: event.id, userId: member.userId, code });
      member.coinsTotal += event.fields.coins ?? 0;
      return succeed({ coinsTotal: member.coinsTotal });
    },
  },
  hints: (_world, edition): Record<string, string> =>
    edition === 'TUSLAN' ? {} : { 'Event participation code': 'WALK25' },
});
