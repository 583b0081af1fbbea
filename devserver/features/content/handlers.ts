/*
 * Answers the requests for lists and single items of content, and records what members watch and
 * which leads they leave. Lists and items are built by ./library for the calling member and
 * language. Watching time goes into the progress that the quiz handlers read to decide whether a
 * training's questions may be answered.
 */
import { articlesContentTypes as types, type Lead } from '@/features/content/contract';
import { defineFeature, refuse, succeed } from '../../api/feature';
import type { Member } from '../../people/members';
import { chance, slice } from '../../world';
import { articleOf, findItem, itemsOfType, pageOf, progressOf } from './library';

const PAGE_SIZE = 5;
const NOT_FOR_THE_WEB = 1;

const leadsOf = slice((_member: Member): Lead[] => []);

export const content = defineFeature({
  signedIn: {
    // The client sends the date of the last article it has, and gets up to five older ones.
    // Without a date it gets the newest five.
    getarticles: ({ lastArticleDate }, call) => ({
      articles: pageOf(itemsOfType(types.ARTICLE), call, lastArticleDate, PAGE_SIZE),
    }),
    'screens/podcasts/getPodcastsList': ({ lastPodcastDate }, call) => ({
      podcasts: pageOf(itemsOfType(types.PODCASTS), call, lastPodcastDate, PAGE_SIZE),
    }),
    'screens/trainings/getTrainingsList': (_params, call) => ({ trainings: pageOf(itemsOfType(types.TRAINING), call) }),
    'screens/trainings/getTrainingsListBelwin': (_params, call) => ({
      trainings: pageOf(itemsOfType(types.TRAININGS_BELWIN), call),
    }),
    'screens/lectures/getLecturesList': (_params, call) => ({ lectures: pageOf(itemsOfType(types.LECTURES), call) }),
    'screens/content/getCustomContent': ({ contentType }, call) => pageOf(itemsOfType(contentType), call),

    // An unknown id gives a reply whose article is undefined, not a refusal. The three requests
    // below behave alike.
    getarticle: ({ articleId }, call) => ({ article: articleOf(articleId, call) }),
    'screens/trainings/getTrainingInfo': ({ trainingId }, call) => ({ training: articleOf(trainingId, call) }),
    'screens/podcasts/getPodcastInfo': ({ podcastId }, call) => ({ podcast: articleOf(podcastId, call) }),
    'screens/lectures/getLectureInfo': ({ lectureId }, call) => ({ lecture: articleOf(lectureId, call) }),

    'screens/trainings/updateUserTrainingAnalytic'({ trainingId, durationInMinutes: seconds = 0 }, { member }) {
      // Despite the parameter's name, the value is handled as seconds: the quiz handlers compare
      // it with 60 times the video's minutes.
      const watched = progressOf(member).seconds;
      // Keeps the longest time reported, so a replay stopped early can't undo progress: 300 after
      // 500 leaves 500.
      watched.set(trainingId, Math.max(seconds, watched.get(trainingId) ?? 0));
      return null;
    },
    createWebVideoPassword({ articleId }, { member }) {
      // Refuses an unknown item, an item without a video and a video not marked for the web alike.
      if (!findItem(articleId)?.video?.isAllowWebMode) return refuse(NOT_FOR_THE_WEB);
      // Starting from 100,000 rules out a leading zero, so a chance of 0.5 gives 550000.
      return succeed({ password: String(100_000 + Math.floor(chance(member.userId, articleId) * 900_000)) });
    },
    createNewLead(lead, { member }) {
      leadsOf(member).push(lead);
      return null;
    },
  },
});
