const MOBILE_NUMBER = /^0?5\d-?\d{7}$/;

/** Whether a text is a local mobile number, such as "0501234567", "050-1234567" or "501234567". */
export function validatePhoneNumber(phone: unknown): boolean {
  return typeof phone === 'string' && MOBILE_NUMBER.test(phone);
}
