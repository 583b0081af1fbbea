/*
 * Describes the pictures of the contents area: tiles that lead to trainings, lectures, articles
 * and videos, the states of a training, the user's own filmed trainings and the mindfulness
 * backgrounds. Entries give a default file, and some add variants under `clients` or `editions`.
 * The result is merged into `servedPictures` under the same keys.
 */
import { ground, picture } from './types';

/**
 * Shared by the five tiles of the contents and international screens, so they keep one shape at
 * different widths: of 360, a width of 85 per cent gives 306 by about 131, and 90 per cent gives
 * 324 by about 139. The two tiles for ways of training have a proportion of 1.85 instead.
 */
const TILE = 2.33;
/**
 * File names in this folder carry plus signs and mixed capitals, as in `Error+Icon.png`; both are
 * part of the path.
 */
const SELF_RECORD = 'self-training-record';
/**
 * The `breathing` entry of `servedAnimations` spells out this same folder, so a move has to be
 * made in both places.
 */
const MINDFULNESS = 'segment/17+-+Halvren/mindfulness';

/**
 * A variant states only what differs from the default. In `trainingNotFinished` both variants
 * bring a proportion with their file, while the `HALVREN` one of `worthCoins` brings a path alone.
 */
export const contentPictures = {
  trainingsTile: picture('Contents: the trainings', 'trainings/content_trainings_belwin_big_image.png', TILE, 85, {
    hasWords: true,
  }),
  lecturesTile: picture('Contents: the lectures', 'assets/content_lectures_big_image.png', TILE, 85, {
    hasWords: true,
  }),
  racePromoTile: picture('Contents: getting ready for a race', 'halvren/race/racePromoBanner6.png', TILE, 85, {
    hasWords: true,
  }),
  globalArticlesTile: picture(
    'International organisations: the articles',
    'assets/global_content_articles_image.png',
    TILE,
    90,
  ),
  globalVideosTile: picture(
    'International organisations: the videos',
    'assets/global_content_videos_image.png',
    TILE,
    90,
  ),
  ownTrainingTile: picture('Ways of training: filming one’s own', 'SelfTrain.png', 1.85, 90),
  trainingVideosTile: picture('Ways of training: the videos', 'library.png', 1.85, 90),
  worthCoins: picture('Ways of training: the badge on what earns coins', 'EarnCoins_Pendrix.png', 0.75, 10, {
    clients: { HALVREN: { path: 'EarnCoins.png' } },
  }),
  noArticles: picture('Merova: no article yet', 'Merova/no_arab_article_merova.png', 1.11, 55),
  fullFlame: picture('Corvena: how hard a training is, a full flame', 'corvena_org/fire_regular.png', 0.84, 5),
  faintFlame: picture('Corvena: how hard a training is, a faint flame', 'corvena_org/fire_transparent.png', 0.84, 5),
  trainingNotFinished: picture('A training was not watched to its end', 'Women1.png', 1.21, 30, {
    clients: { HALVREN: { path: 'Women.png', ratio: 1.22 } },
    editions: { CORVENA_ORG: { path: 'corvena_org/videosScreen/didnt_finish_training_popup_image.png', ratio: 1.46 } },
  }),
  professionalServices: picture(
    'Tuslan: professional services, the corner',
    'assets/tuslan/professinal_services_corner_img.png',
    1,
    40,
  ),

  selfRecord: picture('Own trainings: the top bar', `${SELF_RECORD}/self+training+recording+icon.png`, 33.15 / 29, 8.8),
  strengthTraining: picture(
    'Own trainings: strength',
    `${SELF_RECORD}/strength+training+icon.png`,
    51.85 / 54.88,
    13.8,
  ),
  flexibilityTraining: picture(
    'Own trainings: flexibility',
    `${SELF_RECORD}/flexibility+training+icon.png`,
    56.96 / 54.97,
    15.2,
  ),
  hiitTraining: picture('Own trainings: intervals', `${SELF_RECORD}/hiit+training+icon.png`, 74.4 / 41.8, 19.8),
  aerobicTraining: picture('Own trainings: aerobics', `${SELF_RECORD}/aerobic+training+icon.png`, 31.36 / 52.51, 8.4),
  trainingChallenge: picture(
    'Own trainings: a challenge without a picture, and none',
    `${SELF_RECORD}/challenge+icon.png`,
    98 / 73,
    26.1,
  ),
  beforeRecording: picture('Own trainings: before filming', `${SELF_RECORD}/getting+started+popup.png`, 59 / 75, 15.7),
  recordingSent: picture('Own trainings: the film was sent', `${SELF_RECORD}/video+sent.png`, 120 / 62, 32),
  recordingFailed: picture('Own trainings: the film was not sent', `${SELF_RECORD}/Error+Icon.png`, 1, 18.7),

  mindfulnessGround: ground(
    'Halvren: mindfulness, start and end',
    `${MINDFULNESS}/mindfulness_background.png`,
    360 / 740,
  ),
  mindfulnessListGround: ground(
    'Halvren: mindfulness, the sessions',
    `${MINDFULNESS}/mindfulness_sessions_list_background.png`,
    360 / 740,
  ),
};
