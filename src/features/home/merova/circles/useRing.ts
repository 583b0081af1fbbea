import { useEffect, useEffectEvent, useRef } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { cancelAnimation, Easing, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { guardAnswers } from '@/navigation/secondTap';
import { getAngle, getNearestCircle, getShortestTurn } from './ringAngles';
import { RING_SIZE } from './ringSize';

const ROTATION_MS = 420;
const FADE = { duration: ROTATION_MS / 2 };
/** Less than a scroll needs, so that a drag on the ring turns it and leaves the page still. */
const DRAG_SLOP = 5;

function getFingerAngle({ x, y }: { x: number; y: number }): number {
  'worklet';
  return (Math.atan2(y - RING_SIZE / 2, x - RING_SIZE / 2) * 180) / Math.PI;
}

interface Options {
  count: number;
  /** The ring turns by itself when this changes. */
  selected: number;
  /** Called when a turn that the user began has ended. */
  onSelectedCircleChanged: (index: number) => void;
}

export type Ring = ReturnType<typeof useRing>;

/** The turning of the ring, by a press or a drag, and the fading of the chosen circle's content meanwhile. */
export function useRing({ count, selected, onSelectedCircleChanged }: Options) {
  const angle = useSharedValue(getAngle(selected, count));
  const contentOpacity = useSharedValue(1);
  const fingerAngle = useSharedValue(0);
  const isDragged = useSharedValue(false);
  const heading = useRef(selected);
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);

  const callOffArrival = () => clearTimeout(arrival.current);

  function rotate(index: number, onArrival?: (index: number) => void) {
    callOffArrival();
    heading.current = index;
    const turn = getShortestTurn(angle.get(), getAngle(index, count));
    angle.set(withTiming(angle.get() + turn, { duration: ROTATION_MS, easing: Easing.inOut(Easing.quad) }));
    contentOpacity.set(withSequence(withTiming(0, FADE), withTiming(0, FADE), withTiming(1, FADE)));
    arrival.current = setTimeout(() => {
      isDragged.set(false);
      onArrival?.(index);
    }, ROTATION_MS);
  }

  const release = () => rotate(getNearestCircle(angle.get(), count), onSelectedCircleChanged);

  const follow = useEffectEvent((index: number) => index !== heading.current && rotate(index));
  useEffect(() => void follow(selected), [selected]);
  useEffect(() => () => clearTimeout(arrival.current), []);

  const gesture = usePanGesture({
    minDistance: DRAG_SLOP,
    onActivate: (finger) => {
      'worklet';
      cancelAnimation(angle);
      scheduleOnRN(callOffArrival);
      isDragged.set(true);
      fingerAngle.set(getFingerAngle(finger));
      contentOpacity.set(withTiming(0, FADE));
    },
    onUpdate: (finger) => {
      'worklet';
      angle.set(angle.get() + getShortestTurn(fingerAngle.get(), getFingerAngle(finger)));
      fingerAngle.set(getFingerAngle(finger));
    },
    onDeactivate: () => {
      'worklet';
      scheduleOnRN(release);
    },
  });

  function onPressCircle(index: number) {
    // A dragged circle stays under the finger, so letting go of it also counts as a press.
    if (isDragged.get()) return;
    // The turn brings another circle under the finger, and then the card.
    guardAnswers();
    rotate(index, onSelectedCircleChanged);
  }

  return { angle, contentOpacity, gesture, onPressCircle };
}
