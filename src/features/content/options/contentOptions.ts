/*
 * Holds the tiles that the option screens choose from, each with its texts, pictures, colours and
 * press handler. Every handler opens the same `ARTICLES` route, and its params alone tell the
 * lists apart. The handlers run outside React, so they reach the store through `getRootStore` and
 * not through a hook.
 */
import chequeredFlag from 'fluentui-emoji/icons/flat/chequered-flag.svg';
import clapperBoard from 'fluentui-emoji/icons/flat/clapper-board.svg';
import graduationCap from 'fluentui-emoji/icons/flat/graduation-cap.svg';
import newspaper from 'fluentui-emoji/icons/flat/newspaper.svg';
import weightLifter from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { articlesContentTypes } from '../contract';
import type { ContentOption } from './ContentOptionImage';

type Colors = ContentOption['colors'];

const VIOLET: Colors = ['#5433B8', '#8A3FC4'];
export const TEAL: Colors = ['#0B6478', '#0E7F6B'];
const EMBER: Colors = ['#B52A5B', '#C8420F'];

/**
 * `start` and `end` follow the reading direction, so the badge keeps to the leading edge and clear
 * of the pictures, which are placed from the trailing one.
 */
const TOP_COINS = { start: '2%', top: '10%' } as const;

/**
 * `satisfies` checks each entry against `ContentOption` yet keeps the keys known, so a misspelt
 * `contentOptions.x` fails to compile.
 */
export const contentOptions = {
  trainingsBelwin: {
    testID: 'optionTrainingsBelwin',
    title: 'content:kinds.belwin',
    picture: weightLifter,
    served: 'trainingsTile',
    places: { picture: { end: '40%', top: '20%' }, coins: TOP_COINS },
    colors: VIOLET,
    isWithCoins: true,
    // The user's id is read at the press and not when the module loads, when nobody may be signed
    // in yet.
    onPress() {
      navigate(routes.ARTICLES, { isTrainingsBelwin: true });
      sendAnalyticsEvent('belwin_videos_main_click', { userId: getRootStore().userInfoStore.userId });
    },
  },
  lectures: {
    testID: 'optionLectures',
    title: 'content:kinds.lectures',
    picture: graduationCap,
    served: 'lecturesTile',
    places: { picture: { end: '35%', top: '20%' }, coins: TOP_COINS },
    colors: TEAL,
    isWithCoins: true,
    onPress: () => navigate(routes.ARTICLES, { isLectures: true }),
  },
  racePromo: {
    testID: 'optionRacePromo',
    title: 'Trainings:trainingCard.gettingReadyForRace',
    picture: chequeredFlag,
    served: 'racePromoTile',
    colors: EMBER,
    // The title is translated at the press, so it follows the language in use by then.
    // `customContentType` takes precedence over any item flags when the list is chosen.
    onPress: () =>
      navigate(routes.ARTICLES, {
        customContentType: articlesContentTypes.RACE_PROMO,
        customContentTitle: t('Trainings:trainingCard.gettingReadyForRace'),
      }),
  },
  articles: {
    testID: 'optionArticles',
    title: 'home:halvrenMenu.button.articles',
    picture: newspaper,
    served: 'globalArticlesTile',
    places: { picture: { end: '40%', top: '18%' } },
    colors: TEAL,
    // No params means no flag and no custom type, which leaves the choice of list to the default
    // of `kindOfItem`.
    onPress: () => navigate(routes.ARTICLES),
  },
  videos: {
    testID: 'optionVideos',
    title: 'training:video.topBar.label',
    picture: clapperBoard,
    served: 'globalVideosTile',
    places: { picture: { end: '40%', top: '18%' } },
    colors: VIOLET,
    onPress: () => navigate(routes.ARTICLES, { isTrainings: true }),
  },
} satisfies Record<string, ContentOption>;
