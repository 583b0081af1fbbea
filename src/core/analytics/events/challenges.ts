export const challengesEvents = {
  CHALLENGE_FEED_IMPRESSION: 'challenge_feed_impression',
  CHALLENGE_LOCK_ICON_CLICK: 'challenge_lock_icon_click',
  CHALLENGE_QUESTIONMARK_CLICK: 'challenge_questionmark_click',
  CHALLENGE_SHOW_PROGRESS_CLICK: 'challenge_show_progress_click',
} as const;
