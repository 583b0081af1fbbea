/*
 * Describes the pictures for choosing and connecting a watch. Many have no file of their own: two
 * helpers build the variants for HALVREN and CORVENA_ORG, and a user outside the listed variants
 * gets no address.
 */
import { picture } from './types';

/**
 * Made for `clients`. The measures are required because each watch has its own shape: 15.3 percent
 * of 360 is about 55, which with 55 / 90 gives a height of 90.
 */
const halvrenWatch = (path: string, ratio: number, widthPercentage: number) => ({
  HALVREN: { path, ratio, widthPercentage },
});
/**
 * Made for `editions`. It takes the file name without folder or extension and fixes a square of 30
 * percent, 108 by 108 on a window 360 wide, whatever the entry's own measures are.
 */
const corvenaWatch = (file: string) => ({
  CORVENA_ORG: { path: `corvena_org/${file}.png`, ratio: 1, widthPercentage: 30 },
});

/**
 * `xiaomiWatch` puts HALVREN among the editions and spreads the helper's table beside it; the keys
 * differ, so neither hides the other. HALVREN gives only a path there and keeps 52 / 90 and 14.4.
 */
export const watchesPictures = {
  watches: picture('Choosing a watch: at the top', 'assets/smart_watch_main_image_1.png', 1.31, 66, {
    clients: { HALVREN: { path: 'smart_watch_halvren_image.png' }, MEROVA: { path: undefined } },
    editions: { CORVENA_ORG: { path: 'corvena_org/smart_watch_corvenaOrg_image.png' } },
  }),
  appleWatch: picture('Apple Watch: its button and its screen', undefined, 0.61, 15.3, {
    clients: halvrenWatch('apple_watch_halvren.png', 55 / 90, 15.3),
    editions: corvenaWatch('corvenaOrgAppleWatchImage'),
  }),
  garminWatch: picture('Garmin: its button and its screen', undefined, 0.575, 14.4, {
    clients: halvrenWatch('garmin_halvren.png', 52 / 90, 14.4),
    editions: corvenaWatch('corvenaOrgGarminWatchImg'),
  }),
  polarWatch: picture('Polar: its button and its screen', undefined, 0.56, 13.5, {
    clients: halvrenWatch('halvrenPolar.png', 0.56, 13.5),
    editions: corvenaWatch('corvenaOrgPolarWatchImg'),
  }),
  xiaomiWatch: picture('Xiaomi: its button and its screen', undefined, 52 / 90, 14.4, {
    editions: {
      HALVREN: { path: 'halvrenXiaomi.png' },
      ...corvenaWatch('corvenaOrgXiaomiLoginImage'),
    },
  }),
  fitbitWatch: picture('Fitbit: its button and its screen', undefined, 0.64, 15.5, {
    editions: corvenaWatch('fitBitWatchImageCorvenaOrg'),
  }),
  amazfitWatch: picture('Amazfit: its button and its screen', undefined, 0.568, 14.4, {
    clients: { MEROVA: { path: 'Merova/watches_images/amazfit.png' } },
    editions: corvenaWatch('amazfitWatch'),
  }),
  fitbitLogo: picture('Fitbit: the mark of its app, in the instructions', 'fit_bit_logo.png', 1, 7),
  heartRateHeart: picture('Merova: watches that measure the heart rate', 'Merova/watches_images/cute_heart.png', 1, 6),
  smartScale: picture('Merova: the smart scale', 'segment/24+-+Merova/merova_mi_smart_scale_01.png', 1, 30),
};
