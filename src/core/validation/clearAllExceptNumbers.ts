/** The digits of a typed text. */
export const clearAllExceptNumbers = (text: string) => text.replace(/\D/g, '');
