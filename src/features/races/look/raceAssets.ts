/*
 * Gathers the pictures of the race screens under names that tell their part on the screen, so that
 * a picture can be exchanged here without touching the components. Single pictures are in
 * `raceAssets`, and groups that are drawn together as one illustration are in `raceScenes`. Some
 * imports serve both: the footprints, the medal and the gift change in either place when their
 * import changes. `satisfies` checks the scenes against `Scene` but keeps their exact keys, so a
 * misspelt scene name fails to compile.
 */
import battery from 'fluentui-emoji/icons/flat/battery.svg';
import billedCap from 'fluentui-emoji/icons/flat/billed-cap.svg';
import chequeredFlag from 'fluentui-emoji/icons/flat/chequered-flag.svg';
import droplet from 'fluentui-emoji/icons/flat/droplet.svg';
import envelope from 'fluentui-emoji/icons/flat/envelope.svg';
import fire from 'fluentui-emoji/icons/flat/fire.svg';
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import highVoltage from 'fluentui-emoji/icons/flat/high-voltage.svg';
import hourglass from 'fluentui-emoji/icons/flat/hourglass-not-done.svg';
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import purpleHeart from 'fluentui-emoji/icons/flat/purple-heart.svg';
import roundPushpin from 'fluentui-emoji/icons/flat/round-pushpin.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import sportsMedal from 'fluentui-emoji/icons/flat/sports-medal.svg';
import stopwatch from 'fluentui-emoji/icons/flat/stopwatch.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import womanWalking from 'fluentui-emoji/icons/flat/woman-walking-default.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import type { Scene } from '@/editions/sets/types';
import descriptionImage from '@/resources/pictures/races/finish-line.svg';
import tinselAndFireWork from '@/resources/pictures/races/tinsel-and-fireworks.svg';
import tinsel from '@/resources/pictures/races/tinsel.svg';

/**
 * The names go by use and not by what is drawn: the pace has a lightning bolt, the distance a
 * pushpin, the calories a flame, and the boots are a running shoe. The coin comes from the
 * edition's own images.
 */
export const raceAssets = {
  boots: runningShoe,
  coinIcon: halvrenImages.halvrenCoin,
  colorFoots: footprints,
  descriptionImage,
  halvrenHeart: purpleHeart,
  hourglass,
  medal: sportsMedal,
  nounCalories: fire,
  nounDistance: roundPushpin,
  nounSpeed: highVoltage,
  postRaceCouponIcon: wrappedGift,
  tinsel,
  tinselAndFireWork,
};

/** What the `Illustration`s of the races are made of. */
export const raceScenes = {
  race: [personRunning, chequeredFlag],
  finished: [trophy, partyPopper],
  notEntitledUserModalImage: [locked, envelope],
  phoneInstructions: [mobilePhone, footprints, battery],
  postRaceCoupon: [wrappedGift, sportsMedal],
  stopRacePopup: [stopwatch, chequeredFlag],
  vorrickMessage: [womanWalking, droplet, billedCap],
} satisfies Record<string, Scene>;
