/** @provisional The values. Anything but miles counts as kilometres. */
export const lengthUnits = { KM: 'km', MI: 'mi' } as const;

/** @provisional The values. Anything but US gallons counts as litres. */
export const volumeUnits = { LITRE: 'litre', GALLON: 'gallon' } as const;
