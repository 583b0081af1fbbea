export const racesEvents = {
  CHOOSE_HEAT_BUTTON_CLICK: 'choose_heat_button_click',
  POST_RACE_COUPON_BUTTON_CLICK: 'post_race_coupon_button_click',
  RACE_SUMMARY_SCREEN_CLICK: 'race_summary_screen_click',
  REGISTER_TO_RACE_BUTTON_CLICK: 'register_to_race_button_click',
  SHARE_RACE_HEAT_BUTTON_CLICK: 'share_race_heat_button_click',
  STARTUP_RACE_BUTTON_CLICK: 'startup_race_button_click',
  STARTUP_RACE_CLICK: 'startup_race_click',
  STARTUP_RACE_FROM_BANNER_BUTTON_CLICK: 'startup_race_from_banner_button_click',
  USER_CHOSE_HEAT_CONTINUE_BUTTON_CLICK: 'user_chose_heat_continue_button_click',
} as const;
