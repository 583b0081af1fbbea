/*
 * Serves chat over HTTP and server-sent events: channels, older messages, sending, uploads and a
 * live stream. The token in the path finds the member, and the member's segment finds the rooms,
 * so people of one segment share the same posts. Sending appends to the room and then notifies the
 * connected listeners of that segment. Posts, uploads and listeners are kept per world.
 */
import { streamSSE } from 'hono/streaming';
import type { ChatAttachment, ChatChannel, ChatMessage } from '@/platform/chat/types';
import { defineFeature } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import type { Localized } from '../../localized';
import { chatTokenOf, colleaguesOf, type Member, membersOf } from '../../people/members';
import { slice, type World } from '../../world';

/**
 * Keeps the author as a member and the text in three languages; messageOf picks the language when
 * someone reads it.
 */
interface Post {
  id: string;
  author: Member;
  text: Localized;
  attachments?: ChatAttachment[];
  createdAt: string;
}

interface Room {
  id: string;
  name: Localized;
  picture: string;
  posts: Post[];
}

const PAGE_SIZE = 30;

/** People write in a language of their own, whoever reads it. */
const asTyped = (text: string): Localized => ({ he: text, en: text, ar: text });

const ROOMS: (Omit<Room, 'posts'> & { opening: [hoursAgo: number, text: Localized][] })[] = [
  {
    id: 'team',
    name: { he: 'הקבוצה שלי', en: 'My team', ar: 'فريقي' },
    picture: 'running-shoe',
    opening: [
      [
        27,
        {
          he: 'עוד 3,000 צעדים ואנחנו מובילים!',
          en: '3,000 more steps and we take the lead!',
          ar: '3,000 خطوة أخرى ونتصدّر!',
        },
      ],
      [26, asTyped('מהיום רק במדרגות, גם אל קומה 12!')],
      [1, asTyped('Who’s up for a lunchtime walk?')],
    ],
  },
  {
    id: 'everyone',
    name: { he: 'כל המשתתפים', en: 'Everyone', ar: 'كل المشاركين' },
    picture: 'trophy',
    opening: [[50, { he: 'בהצלחה לכל הקבוצות!', en: 'Good luck to all the teams!', ar: 'بالتوفيق لكل الفرق!' }]],
  },
];

const roomsBySegmentOf = slice((_world: World) => new Map<Member['segmentId'], Room[]>());

/**
 * Uploaded files by the id that forms the end of their address.
 */
const uploadsOf = slice((_world: World) => new Map<string, Blob>());

/** Who is connected now. */
export const chatListenersOf = slice((_world: World) => new Set<{ member: Member; notify(data: string): void }>());

/**
 * The first member of a segment to arrive creates its rooms. Opening posts are written by that
 * member's colleagues from the second on, or by the member when there are too few.
 */
function roomsOf(world: World, member: Member): Room[] {
  const rooms =
    roomsBySegmentOf(world).get(member.segmentId) ??
    ROOMS.map(({ opening, ...room }) => ({
      ...room,
      posts: opening.map(([hours, text], index) => ({
        id: `${room.id}-${index}`,
        author: colleaguesOf(world, member)[index + 1] ?? member,
        text,
        createdAt: world.now().minus({ hours }).toISO(),
      })),
    }));
  // Needed because postMessage pushes into these arrays; without storing them, the next call would
  // start again from the opening posts.
  roomsBySegmentOf(world).set(member.segmentId, rooms);
  return rooms;
}

const messageOf = ({ id, author, text, attachments = [], createdAt }: Post, { language }: Member): ChatMessage => ({
  id,
  createdAt,
  text: text[language],
  attachments,
  userId: String(author.userId),
  userName: author.name[language],
});

/**
 * Keeps the order, oldest first: of 45 posts it returns those at index 15 to 44.
 */
const lastPageOf = (posts: Post[], reader: Member) => posts.slice(-PAGE_SIZE).map((post) => messageOf(post, reader));

/** Adds a message to a channel and tells the colleagues who are connected. */
export function postMessage(
  world: World,
  author: Member,
  channelId: string,
  text: string,
  attachments: ChatAttachment[] = [],
  id = String(world.nextId()),
): ChatMessage | undefined {
  // The id in this callback is the room's and hides the parameter of the same name, which is the
  // message's.
  const room = roomsOf(world, author).find(({ id }) => id === channelId);
  if (!room) return undefined;
  const post = {
    id,
    author,
    text: asTyped(text),
    attachments,
    createdAt: world.now().toISO(),
  };
  room.posts.push(post);
  for (const listener of chatListenersOf(world)) {
    // The author's own open connections are told as well. The message is built per listener, since
    // the author's name depends on the reader's language.
    if (listener.member.segmentId === author.segmentId)
      listener.notify(JSON.stringify({ channelId, message: messageOf(post, listener.member) }));
  }
  return messageOf(post, author);
}

/** Stands in for the chat service. */
export const chat = defineFeature({
  settings: (world) => ({ CHAT_URL: `${world.origin}/vendors/chat/` }),

  vendors(routes, world) {
    routes.get('/chatUploads/:id', async (context) => {
      const file = uploadsOf(world).get(context.req.param('id'));
      if (!file) return context.notFound();
      // As a download, so that an uploaded page never runs on the app's origin.
      return context.body(await file.arrayBuffer(), 200, {
        'Content-Type': file.type,
        'Content-Disposition': 'attachment',
      });
    });

    routes.all('/chat/:token/:action', async (context) => {
      const { token, action } = context.req.param();
      // The token is matched by deriving one for each member until it fits, so no list of tokens
      // is stored.
      const member = membersOf(world).find(({ userId }) => chatTokenOf(userId) === token);
      if (!member) return context.text('The token is unknown.', 401);

      if (action === 'events') {
        return streamSSE(context, async (stream) => {
          const listener = { member, notify: (data: string) => void stream.writeSSE({ data }) };
          // Joins the listeners before 'connected' is written, so a message posted after that
          // event reaches this stream.
          chatListenersOf(world).add(listener);
          await stream.writeSSE({ event: 'connected', data: '' });
          // Holds the stream open until the client leaves; the listener is then removed so that
          // later messages are not written to a closed stream.
          await new Promise<void>((resolve) => stream.onAbort(resolve));
          chatListenersOf(world).delete(listener);
        });
      }

      // Handled before the JSON parsing below, because the body here is the file itself.
      if (action === 'upload') {
        const id = String(world.nextId());
        uploadsOf(world).set(id, await context.req.blob());
        return context.json(`${world.origin}/vendors/chatUploads/${id}`);
      }

      const rooms = roomsOf(world, member);
      if (action === 'channels') {
        const channels: ChatChannel[] = rooms.map(({ id, name, picture, posts }) => ({
          id,
          name: name[member.language],
          image: pictureUrl(world, { of: picture, tone: 'sun' }),
          messages: lastPageOf(posts, member),
        }));
        return context.json(channels);
      }

      // Reached by the actions that send JSON; 'events', 'upload' and 'channels' have returned by
      // now.
      const {
        channelId,
        messageId,
        id,
        text = '',
        attachments = [],
      } = await context.req.json<{
        channelId: string;
        messageId?: string;
        id?: string;
        text?: string;
        attachments?: ChatAttachment[];
      }>();
      const posts = rooms.find(({ id }) => id === channelId)?.posts;
      if (posts && action === 'earlier') {
        // An unknown messageId gives -1, which Math.max turns into an empty page; slice(0, -1)
        // would return nearly the whole room. With the message at index 15, the page is posts 0 to
        // 14.
        const end = posts.findIndex(({ id }) => id === messageId);
        return context.json(lastPageOf(posts.slice(0, Math.max(end, 0)), member));
      }
      // Catches a message that is sent again with the same id. A request without an id passes, and
      // postMessage then assigns one.
      if (posts?.some((post) => post.id === id)) return context.text('The message has been posted.', 400);
      // An unknown action, a message with neither text nor attachments, or an unknown channel
      // leaves this falsy, and the answer is 404.
      const sent =
        action === 'send' &&
        (text || attachments.length > 0) &&
        postMessage(world, member, channelId, text, attachments, id);
      return sent ? context.json(sent) : context.notFound();
    });
  },
});
