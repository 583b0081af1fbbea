/*
 * Works out the colours, the picture sets and the title's place for a permission request.
 * `getCustomizeStyle` takes the edition's variant, whose colours come from one of two schemes:
 * `onWhite`, a coloured button on the theme's surface, or `onColor`, a coloured ground with its
 * ink. Both get the ink for a coloured area from `readableOn`, so a main colour needs no table of
 * matching ones.
 */
import compass from 'fluentui-emoji/icons/flat/compass.svg';
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import manRunning from 'fluentui-emoji/icons/flat/man-running-default.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import sportsMedal from 'fluentui-emoji/icons/flat/sports-medal.svg';
import victoryHand from 'fluentui-emoji/icons/flat/victory-hand-default.svg';
import womanWalking from 'fluentui-emoji/icons/flat/woman-walking-default.svg';
import worldMap from 'fluentui-emoji/icons/flat/world-map.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { byEdition } from '@/editions/byEdition';
import { HALVREN_DARK_BLUE_4, TUSLAN_ORANGE } from '@/editions/colors';
import { contrastRatio, readableOn } from '@/editions/contrast';
import { getCoin } from '@/editions/pictures/coins';
import type { Scene } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import mapPin from '@/resources/pictures/shared/map-pin.svg';

const READABLE_CONTRAST = 4.5;

export interface PermissionLook {
  ground: string;
  textColor: string;
  linkColor: string;
  buttonBackgroundColor: string;
  buttonTextColor: string;
  /**
   * Only CORVENA_ORG sets it; left out, the title stands under the picture.
   */
  isTitleAbovePicture?: boolean;
  locationPictures: Scene;
  fitnessPictures: Scene;
}

/**
 * The colour serves as link text only if it reads well enough on the surface: a contrast of
 * exactly 4.5 keeps it, 4.4 falls back to `theme.accentText`. The button keeps the colour either
 * way.
 */
function onWhite(buttonColor: string) {
  return {
    ground: theme.surface,
    textColor: theme.text,
    linkColor: contrastRatio(buttonColor, theme.surface) >= READABLE_CONTRAST ? buttonColor : theme.accentText,
    buttonBackgroundColor: buttonColor,
    buttonTextColor: readableOn(buttonColor),
  };
}

/**
 * Two colours in all: the button swaps them, with the ink as its background and the ground as its
 * text.
 */
function onColor(ground: string) {
  const ink = readableOn(ground);
  return { ground, textColor: ink, linkColor: ink, buttonBackgroundColor: ink, buttonTextColor: ground };
}

/** The edition's look of the permission screens, and of the location modal. */
export function getCustomizeStyle({ mainColor, isModal }: { mainColor: string; isModal?: boolean }): PermissionLook {
  // `isModal` matters to the default only, which changes from a coloured ground to the surface.
  // HALVREN and TUSLAN bring a colour of their own and ignore `mainColor`.
  return byEdition<PermissionLook>({
    default: {
      ...(isModal ? onWhite(mainColor) : onColor(mainColor)),
      locationPictures: [worldMap, mapPin, shoppingBags],
      fitnessPictures: [runningShoe, getCoin(), footprints],
    },
    HALVREN: {
      ...onWhite(HALVREN_DARK_BLUE_4),
      locationPictures: [compass, mapPin, wrappedGift],
      fitnessPictures: [manRunning, sportsMedal, footprints],
    },
    TUSLAN: {
      ...onWhite(TUSLAN_ORANGE),
      locationPictures: [worldMap, mapPin, wrappedGift],
      fitnessPictures: [womanWalking, getCoin(), footprints],
    },
    CORVENA_ORG: {
      ...onWhite(mainColor),
      isTitleAbovePicture: true,
      locationPictures: [mapPin, worldMap, wrappedGift],
      fitnessPictures: [victoryHand, runningShoe, getCoin()],
    },
  });
}
