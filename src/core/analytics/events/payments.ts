export const paymentsEvents = {
  EVENT_DONATE: 'donate',
  FIT_CREDIT_PAYMENT_OK_PRESSED: 'fit_credit_payment_ok_pressed',
  INSERT_CREDIT_CARD_DETAILS_BUTTON: 'insert_credit_card_details_button',
} as const;
