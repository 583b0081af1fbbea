import { kestraneImages } from '@/editions/pictures/kestraneImages';
import type { ServedPictureName } from '@/editions/served/all';
import scale from '@/resources/pictures/health/bathroomScale.svg';
import amazfit from '@/resources/pictures/watches/amazfit.svg';
import apple from '@/resources/pictures/watches/apple.svg';
import fitbit from '@/resources/pictures/watches/fitbit.svg';
import garmin from '@/resources/pictures/watches/garmin.svg';
import merovaAmazfit from '@/resources/pictures/watches/merova/amazfit.svg';
import merovaApple from '@/resources/pictures/watches/merova/apple.svg';
import merovaFitbit from '@/resources/pictures/watches/merova/fitbit.svg';
import merovaGarmin from '@/resources/pictures/watches/merova/garmin.svg';
import merovaMi from '@/resources/pictures/watches/merova/mi.svg';
import merovaPolar from '@/resources/pictures/watches/merova/polar.svg';
import mi from '@/resources/pictures/watches/mi.svg';
import polar from '@/resources/pictures/watches/polar.svg';
import type { ByLook } from './looks';

interface DeviceArtwork {
  served: ServedPictureName;
  standIn: ByLook<number>;
}

/** Each device's picture of the operator's, and ours, which Merova has in its own colours. */
export const devicePictures = {
  amazfit: { served: 'amazfitWatch', standIn: { general: amazfit, merova: merovaAmazfit } },
  apple: { served: 'appleWatch', standIn: { general: apple, merova: merovaApple } },
  fitbit: { served: 'fitbitWatch', standIn: { general: fitbit, merova: merovaFitbit } },
  garmin: { served: 'garminWatch', standIn: { general: garmin, merova: merovaGarmin } },
  kestraneGarmin: { served: 'garminWatch', standIn: { general: kestraneImages.kestraneWatch } },
  polar: { served: 'polarWatch', standIn: { general: polar, merova: merovaPolar } },
  scale: { served: 'smartScale', standIn: { general: scale } },
  xiaomi: { served: 'xiaomiWatch', standIn: { general: mi, merova: merovaMi } },
} as const satisfies Record<string, DeviceArtwork>;

/**
 * Follows the table's keys, so a new entry extends the type by itself. This works because the
 * table is checked with `satisfies`; annotated as a Record its keys would widen to string.
 */
export type DeviceName = keyof typeof devicePictures;
