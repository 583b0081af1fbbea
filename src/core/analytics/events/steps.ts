export const stepsEvents = {
  EVENT_DEPOSIT: 'deposit',
  EVENT_DEPOSIT_LESS_THAN_FIVE_STEPS: 'deposit_less_than_five_steps',
  EVENT_SHARE_WHATSAPP: 'share_whatsapp',
  HOME_WEEKLY_STEPS: 'home_weekly_steps',
  QR_LOGO_HOME_CLICK: 'qr_logo_home_click',
  QR_SCAN_MODAL_DAY_SUCCESS: 'qr_scan_modal_day_success',
  QR_SCAN_MODAL_IN_PROGRESS_SUCCESS: 'qr_scan_modal_in_progress_success',
  QR_SCAN_MODAL_LIMIT_REACHED: 'qr_scan_modal_limit_reached',
  SCAN_QR_CODE_BUTTON_CLICK: 'scan_qr_code_button_click',
} as const;
