/*
 * Joins articles and videos into one library and turns its items into replies for a member, in the
 * member's language. Lists go through pageOf and summaryOf, while articleOf adds the body, video,
 * benefit and questions to the same summary. Question and answer ids are computed from positions
 * each time, and the progress kept per member is keyed by them. Whoever records an answer must
 * therefore use the ids that questionsOf gives.
 */
import {
  type Article,
  type ArticleSummary,
  articlesContentTypes,
  type Benefit,
  type ContentType,
} from '@/features/content/contract';
import type { Call } from '../../api/feature';
import { fontStyle } from '../../content/fonts';
import { contentUrl, pictureUrl } from '../../content/pictures';
import type { Member } from '../../people/members';
import { slice, type World } from '../../world';
import { ARTICLES } from './articles';
import type { Item } from './item';
import { VIDEOS } from './videos';

export const COINS_PER_QUESTION = 5;

/**
 * Only these types get training_attributes in their summary; other items with a video go without.
 */
const TRAININGS: ContentType[] = [articlesContentTypes.TRAINING, articlesContentTypes.TRAININGS_BELWIN];

/**
 * The order matters twice: lists keep it, and findItem returns the first item with an id.
 */
const ITEMS = [...ARTICLES, ...VIDEOS];

export const itemsOfType = (type: ContentType) => ITEMS.filter((item) => item.type === type);
export const findItem = (id: number) => ITEMS.find((item) => item.id === id);
/**
 * Surveys count too, so an item with three questions is worth 15 coins whether or not they have a
 * correct answer.
 */
export const rewardOf = (item: Item) => item.questions.length * COINS_PER_QUESTION;

/** An item's questions with their ids: item 4 has question 41, whose answers are 411, 412 and so on. */
export const questionsOf = (item: Item) =>
  item.questions.map(({ body, answers, correct }, index) => {
    // An eleventh question would break the scheme: for item 4 it would get 51, which is the first
    // question of item 5.
    const id = item.id * 10 + index + 1;
    // Takes a place counted from 0, as correct does: place 1 in question 41 is answer 412.
    const answerIdAt = (place: number) => id * 10 + place + 1;
    return {
      id,
      item,
      body,
      answers: answers.map((text, place) => ({ id: answerIdAt(place), text })),
      correctId: correct === undefined ? null : answerIdAt(correct),
    };
  });

/**
 * Returns undefined for an unknown id, and also for a fraction, since ids are whole numbers.
 */
export const findQuestion = (id: number) => ITEMS.flatMap(questionsOf).find((question) => question.id === id);

/** A member's chosen answers by question, and seconds watched by item. */
export const progressOf = slice((_member: Member) => ({
  answers: new Map<number, number>(),
  seconds: new Map<number, number>(),
}));

/**
 * Taken once per world and kept, so an item's date stays the same between requests and can serve
 * as a paging cursor. In UTC the ISO strings share one format, so comparing them as text follows
 * time.
 */
const launchOf = slice((world: World) => world.now().toUTC());
/**
 * Item 4 is dated four days before the launch, so a higher id means an older item.
 */
const createdAt = (world: World, item: Item) => launchOf(world).minus({ days: item.id }).toISO();

export function summaryOf(item: Item, { world, member, language }: Call): ArticleSummary {
  const { answers } = progressOf(member);
  const questions = questionsOf(item);
  // A wide and a nearly square crop of the same pictures.
  const picture = (ratio: number) => pictureUrl(world, { of: item.pictures, tone: item.tone, ratio });
  return {
    article_id: item.id,
    title: item.title[language],
    image_big: picture(2.1),
    image_small: picture(1.1),
    is_completed: questions.length > 0 && questions.every(({ id }) => answers.has(id)),
    totalReward: rewardOf(item),
    created_at: createdAt(world, item),
    training_attributes: TRAININGS.includes(item.type)
      ? { durationInMinutes: item.video?.minutes, difficulty: item.video?.difficulty }
      : undefined,
  };
}

/** The first `size` items that are older than a date. */
export const pageOf = (items: Item[], call: Call, before?: string, size?: number) =>
  items
    .map((item) => summaryOf(item, call))
    .filter(({ created_at }) => !before || created_at < before)
    .slice(0, size);

function benefitOf({ benefit }: Item, { world, language }: Call): Benefit | undefined {
  if (!benefit) return undefined;
  // Type and isWithEmail pass through rest unchanged, as would any field added to an item's
  // benefit later.
  const { business, text, docName, ...rest } = benefit;
  return {
    ...rest,
    businessId: business.businessId,
    isActiveBusiness: true,
    name: business.name[language],
    logoUrl: pictureUrl(world, { of: business.pictures[0], tone: business.tone }),
    text: text[language],
    docName: docName?.[language],
  };
}

export function articleOf(id: number, call: Call): Article | undefined {
  const item = findItem(id);
  if (!item) return undefined;
  const { world, member, language } = call;
  // Cut after the language is picked, so each translation may have its own number of paragraphs.
  const paragraphs = item.body[language].split('\n').map((line) => `<p>${line}</p>`);
  return {
    ...summaryOf(item, call),
    html_string: `${fontStyle(world, member.edition === 'MEROVA' ? 'open-sans' : 'assistant')}<h1>${item.title[language]}</h1>${paragraphs.join('')}`,
    video_attributes: item.video && {
      videoUrl: contentUrl(world, item.video.file),
      isAllowWebMode: item.video.isAllowWebMode,
    },
    benefit: benefitOf(item, call),
    questions: questionsOf(item).map((question) => ({
      question_id: question.id,
      body: question.body[language],
      coins: COINS_PER_QUESTION,
      answers: question.answers.map((answer) => ({ answer_id: answer.id, body: answer.text[language] })),
      chosen_answer_id: progressOf(member).answers.get(question.id) ?? null,
      is_accept_all_answers: question.correctId === null,
    })),
  };
}
