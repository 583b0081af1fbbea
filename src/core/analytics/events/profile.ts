export const profileEventNumbers = {
  SAVE_USER_INTERESTS_PRESSED: { number: 1101, name: 'save_user_interests_pressed' },
  SAVE_USER_PREFERENCES_PRESSED: { number: 1102, name: 'save_user_preferences_pressed' },
} as const;
