/*
 * Gathers the picture tables of the areas twice: apart, under each area's key, and spread into one
 * flat table for lookup by name. Both hold the same entry objects, since a spread copies
 * references. In the flat table a later spread replaces an earlier entry of the same name without
 * an error, so a clash would show only by comparing it with `servedAreas`. A new area has to be
 * added to both objects.
 */
import { competitionsPictures } from './competitions';
import { contentPictures } from './content';
import { couponsPictures } from './coupons';
import { entryPictures } from './entry';
import { groupsPictures } from './groups';
import { healthPictures } from './health';
import { homePictures } from './home';
import { profilePictures } from './profile';
import { racesPictures } from './races';
import { sharedPictures } from './shared';
import { stepsPictures } from './steps';
import { watchesPictures } from './watches';

/** The tables by area. A name may stand in one only. */
export const servedAreas = {
  shared: sharedPictures,
  entry: entryPictures,
  home: homePictures,
  steps: stepsPictures,
  coupons: couponsPictures,
  groups: groupsPictures,
  competitions: competitionsPictures,
  health: healthPictures,
  watches: watchesPictures,
  content: contentPictures,
  races: racesPictures,
  profile: profilePictures,
};

/** Every picture that the operator may supply. `ServedPicture` draws them by name. */
export const servedPictures = {
  ...sharedPictures,
  ...entryPictures,
  ...homePictures,
  ...stepsPictures,
  ...couponsPictures,
  ...groupsPictures,
  ...competitionsPictures,
  ...healthPictures,
  ...watchesPictures,
  ...contentPictures,
  ...racesPictures,
  ...profilePictures,
};

/**
 * Derived from the merged table, so a picture added to an area joins the union without an edit
 * here.
 */
export type ServedPictureName = keyof typeof servedPictures;
