import { kestraneImages } from '@/editions/pictures/kestraneImages';
import type { ServedPictureName } from '@/editions/served/all';
import scale from '@/resources/pictures/health/bathroomScale.svg';
import amazfit from '@/resources/pictures/watches/amazfit.svg';
import apple from '@/resources/pictures/watches/apple.svg';
import fitbit from '@/resources/pictures/watches/fitbit.svg';
import garmin from '@/resources/pictures/watches/garmin.svg';
import mi from '@/resources/pictures/watches/mi.svg';
import polar from '@/resources/pictures/watches/polar.svg';

/** Each device's picture of the operator's, and ours. */
export const devicePictures = {
  amazfit: { served: 'amazfitWatch', standIn: amazfit },
  apple: { served: 'appleWatch', standIn: apple },
  fitbit: { served: 'fitbitWatch', standIn: fitbit },
  garmin: { served: 'garminWatch', standIn: garmin },
  kestraneGarmin: { served: 'garminWatch', standIn: kestraneImages.kestraneWatch },
  polar: { served: 'polarWatch', standIn: polar },
  scale: { served: 'smartScale', standIn: scale },
  xiaomi: { served: 'xiaomiWatch', standIn: mi },
} as const satisfies Record<string, { served: ServedPictureName; standIn: number }>;

export type DeviceName = keyof typeof devicePictures;
