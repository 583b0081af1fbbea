/** A whole number from `min` to `max`, both included. */
export function getRandomInt(min: number, max: number) {
  const lowest = Math.ceil(min);
  return lowest + Math.floor(Math.random() * (Math.floor(max) - lowest + 1));
}
