export const trainingsEvents = {
  EVENT_GO_TO_TRAINER_DETAILS: 'go_to_trainer_details',
  SELF_RECORD_CHALLENGE_CLICK: 'self_record_challenge_click',
  SELF_RECORD_HOME_PENDRIX_CLICK: 'self_record_home_pendrix_click',
  SELF_RECORD_TRAINING_CLICK: 'self_record_training_click',
  SELF_RECORD_USER_CANCELLED_RECORD: 'self_record_user_cancelled_record',
  SHOW_BELWIN_TRANING_SCREEN: 'show_belwin_traning_screen',
  START_RECORD_VIEDO_MODAL_BUTTON_CLICK: 'start_record_viedo_modal_button_click',
} as const;

export const trainingsEventNumbers = {
  PRESS_SELF_RECORD_OPTION: { number: 1401, name: 'press_self_record_option' },
  PRESS_TRAINING_VIDEOS_OPTION: { number: 1402, name: 'press_training_videos_option' },
  SHOW_TRAINING_SCREEN: { number: 1403, name: 'show_training_screen' },
} as const;
