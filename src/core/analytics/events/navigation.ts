export const navigationEvents = {
  ACTIVITIES_ICON_CLICK: 'activities_icon_click',
  BOTTOM_BAR_ACTIVITIES: 'bottom_bar_activities',
  BOTTOM_BAR_HOME: 'bottom_bar_home',
  BOTTOM_BAR_STORE: 'bottom_bar_store',
  BOTTOM_BAR_UPDATES: 'bottom_bar_updates',
  EVENT_GO_TO_HELP: 'go_to_help',
  EVENT_GO_TO_PERSONAL_DETAILS: 'go_to_personal_details',
  EVENT_GO_TO_REDEEM_GIFT_CODE: 'go_to_redeem_gift_code',
  HEART_ICON_CLICK: 'heart_icon_click',
  NAV_TO_COMPETITIONS: 'nav_to_competitions',
  NAV_TO_CONNECT_WITH_SMARTWATCH: 'nav_to_connect_with_smartwatch',
  NAV_TO_QUESTIONS_AND_ANSWERS: 'nav_to_questions_and_answers',
} as const;
