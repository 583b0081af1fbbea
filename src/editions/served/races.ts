/*
 * Describes the one races picture, as wide as the window and about half as high.
 */
import { picture } from './types';

export const racesPictures = {
  organizationRace: picture(
    'Organisation race: across the top',
    'segment/0+-+Pendrix/organization_race_screen.png',
    2.01,
    100,
  ),
};
