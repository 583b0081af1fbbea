export const groupsEvents = {
  COMMUNITY_GOTO_GROUPS: 'community_goto_groups',
  MY_COMMUNITY_HOME_CLICK: 'my_community_home_click',
} as const;

export const groupsEventNumbers = {
  EVENT_SHARE_GROUP_MY_PLACE: { number: 501, name: 'share_group_my_place' },
  PRESS_RUNNING_GROUP_PURCHASE_BUTTON: { number: 502, name: 'press_running_group_purchase_button' },
  SHOW_RUNNING_GROUPS_LIST_SCREEN: { number: 503, name: 'show_running_groups_list_screen' },
} as const;
