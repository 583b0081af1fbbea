/*
 * Gives each kind of intense activity its picture and its translated name, from one table keyed by
 * the activity type.
 */
import basketball from 'fluentui-emoji/icons/flat/basketball.svg';
import biking from 'fluentui-emoji/icons/flat/person-biking-default.svg';
import cartwheeling from 'fluentui-emoji/icons/flat/person-cartwheeling-default.svg';
import lotusPosition from 'fluentui-emoji/icons/flat/person-in-lotus-position-default.svg';
import liftingWeights from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import running from 'fluentui-emoji/icons/flat/person-running-default.svg';
import swimming from 'fluentui-emoji/icons/flat/person-swimming-default.svg';
import tennis from 'fluentui-emoji/icons/flat/tennis.svg';
import { t } from '@/core/i18n/t';
import { type IntenseActivityType, intenseActivityTypes as types } from '../records';

/**
 * The name is the last part of a translation key, so renaming one means renaming its text as well.
 * The constant assertion keeps the names literal, which lets the key built from them be checked by
 * type.
 */
const looks = {
  [types.GYM]: { name: 'gym', image: liftingWeights },
  [types.SWIMMING]: { name: 'swimming', image: swimming },
  [types.BICYCLE]: { name: 'bicycle', image: biking },
  [types.RUNNING]: { name: 'running', image: running },
  [types.YOGA]: { name: 'yoga', image: lotusPosition },
  [types.TENNIS]: { name: 'tennis', image: tennis },
  [types.BALL_GAMES]: { name: 'ballGames', image: basketball },
  [types.GENERAL]: { name: 'general', image: cartwheeling },
} as const;

export function getTextAndImageByActivityType(type: IntenseActivityType | null) {
  // No type picked yet counts as GENERAL, so null gives the cartwheeling picture and the text
  // under "general".
  const { name, image } = looks[type ?? types.GENERAL];
  return { image, text: t(`HomeMerova:intenseActivityCard.stepTwoPickActivityType.${name}`) };
}
