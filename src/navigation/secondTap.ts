import { observable } from 'mobx';

const SECOND_TAP_MS = 300;

export const IMPATIENT_TAP_MS = 1000;

/** About the height of a button, to each side of the finger. Whoever aims further away means what is there now. */
export const REACH = 44;

/** After so long nobody repeats a tap, also when its answer was slow. */
const TOUCH_FORGOTTEN_MS = 5000;

/** A change of the phone's clock must not make a moment recent for hours. */
const isWithin = (milliseconds: number, time: number) => Math.abs(Date.now() - time) < milliseconds;

/** From the window's top left corner. */
interface Place {
  x: number;
  y: number;
}

export interface Touch {
  place: Place;
  time: number;
}

/** Where the last touch began. */
let lastTouch: Touch | undefined;

export const getLastTouch = () => lastTouch;

export const noteTouch = (x: number, y: number) => void (lastTouch = { place: { x, y }, time: Date.now() });

/** The back key was pressed since: what it leads to is not under the finger. */
export const forgetTouch = () => void (lastTouch = undefined);

const getTouchedPlace = () => (lastTouch && isWithin(TOUCH_FORGOTTEN_MS, lastTouch.time) ? lastTouch.place : undefined);

/** Whoever uses keys, or waits for what comes by itself, has no tap to repeat. */
export const wasTouched = () => getTouchedPlace() !== undefined;

/** Whether the last touch fell where an earlier one did. */
export const isRepeated = (touch: Touch | undefined) =>
  !!(touch && lastTouch && touch !== lastTouch) &&
  Math.abs(lastTouch.place.x - touch.place.x) < REACH &&
  Math.abs(lastTouch.place.y - touch.place.y) < REACH;

/** Whether a tap now is likely the second of a quick pair, whose first opened or closed a screen or a popup. */
export const isSecondTapExpected = observable.box(false);

let timer: ReturnType<typeof setTimeout> | undefined;

/** When something has last opened or closed, which may have taken the server's answer, and by which touch. */
let lastChange: { touch?: Touch; time: number } = { time: 0 };

/** Keeps the second of two quick taps from what the first has brought to light. */
export function expectSecondTap() {
  lastChange = { touch: wasTouched() ? lastTouch : undefined, time: Date.now() };
  clearTimeout(timer);
  isSecondTapExpected.set(true);
  timer = setTimeout(() => isSecondTapExpected.set(false), SECOND_TAP_MS);
}

/** Whether the last touch is an impatient repeat of the one that has just opened or closed something. */
export const isChangeRepeated = () => isWithin(IMPATIENT_TAP_MS, lastChange.time) && isRepeated(lastChange.touch);

/** Where something else has just come under the finger. */
export const guardedPlace = observable.box<Place | undefined>(undefined, { deep: false });

let latestGuard: ReturnType<typeof setTimeout> | undefined;

/**
 * An impatient tap on the button that opened a popup must not press what the popup has laid there: it may delete. The
 * returned function ends it before its time.
 */
export function guardAnswers(milliseconds = IMPATIENT_TAP_MS): () => void {
  const end = () => {
    clearTimeout(guard);
    // What this one's answers led to may have a guard of its own by now.
    if (guard === latestGuard) guardedPlace.set(undefined);
  };
  const guard = setTimeout(end, milliseconds);
  latestGuard = guard;
  guardedPlace.set(getTouchedPlace());
  return end;
}

/** Until a new screen has come to rest, and no longer: whoever has seen it may want to scroll from there. */
const ARRIVAL_MS = 600;

/** Keeps an impatient tap from what the screen that it opened has laid there. */
export function guardArrival() {
  expectSecondTap();
  guardAnswers(ARRIVAL_MS);
}

/**
 * The same for another tab, a sheet that has risen, and a drawer that has opened or closed, where the rest answers at once. What
 * else the tap has opened keeps its own guard, which may last longer.
 */
export function guardTouchedPlace() {
  if (guardedPlace.get() !== getTouchedPlace()) guardAnswers(ARRIVAL_MS);
}

/** What lies under the finger is the same as before. */
export const endGuard = () => guardedPlace.set(undefined);

/** For how long the last touch may still be followed by an impatient one. */
export const getImpatientRest = () =>
  lastTouch && isWithin(IMPATIENT_TAP_MS, lastTouch.time) ? lastTouch.time + IMPATIENT_TAP_MS - Date.now() : 0;

let answer: Touch | undefined;

/** The last touch has closed a popup. */
export const noteAnswer = () => void (answer = lastTouch);

/** Whether the last touch is an impatient repeat of the answer. Unlike a guard, this leaves what lies there to be scrolled. */
export const isAnswerRepeated = () => !!answer && isWithin(IMPATIENT_TAP_MS, answer.time) && isRepeated(answer);

let lastHeldPress = Number.NEGATIVE_INFINITY;

/** The back key was pressed on a screen that cannot be left now. */
export const noteHeldPress = () => void (lastHeldPress = Date.now());

/** Whether a press of the back key now goes on with an impatient row that began before the answer was there. */
export const isImpatientPress = () => isWithin(IMPATIENT_TAP_MS, lastHeldPress);
