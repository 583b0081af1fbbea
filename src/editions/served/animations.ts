/** The Lottie files that the operator may supply. */
export const servedAnimations = {
  winnersConfetti: {
    shows: 'A race was finished, and a competition was won: the confetti',
    path: 'corvena_org/animations/homeCards/competition_card_confettis.json',
  },
  raceStars: { shows: 'Halvren: a race was finished, the stars', path: 'halvren/race/starsAnimation.json' },
  newUserDiscount: {
    shows: 'New user’s discount: the clock',
    path: 'pendrix/animation/animation_new_user_modal.json',
  },
  breathing: {
    shows: 'Halvren: a mindfulness session. Its first two layers are the captions for breathing out and in',
    path: 'segment/17+-+Halvren/mindfulness/breathAnimation.json',
  },
};

/**
 * Follows the keys of the table above, such as `raceStars`, so a new animation needs only its
 * entry there. After a key is renamed, code that asks for the old name through this type stops
 * compiling.
 */
export type ServedAnimationName = keyof typeof servedAnimations;
