export const competitionsEvents = {
  COMPETITIONS_CHAT_ICON: 'competitions_chat_icon',
  COMPETITIONS_GIFT_ICON: 'competitions_gift_icon',
  COMPETITIONS_PRESSED_FLOATING_LEADERBOARD_CARD: 'competitions_pressed_floating_leaderboard_card',
  COMPETITIONS_PRESSED_INVITE_OTHERS: 'competitions_pressed_invite_others',
  NAV_TO_SEE_COMPETITION_RULES: 'nav_to_see_competition_rules',
} as const;

export const competitionsEventNumbers = {
  SHOW_REFERRAL_COMPETITION_MODAL: { number: 201, name: 'show_referral_competition_modal' },
} as const;
