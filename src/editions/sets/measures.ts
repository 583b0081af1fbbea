export const COIN_BUTTON_SIZE = { width: 146, height: 146 };
export const PULSE_COLOR = 'rgba(255,255,255, 0.5)';
export const SPACED = { marginVertical: 30 };
