import { getRandomInt } from './getRandomInt';

/** One of the choices, each as likely as the others. */
export function drawOne<const Choice>(choices: readonly [Choice, ...Choice[]]): Choice {
  return choices[getRandomInt(0, choices.length - 1)] ?? choices[0];
}
