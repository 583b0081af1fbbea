/** Declares a field of type `Value` that starts out absent. */
export function optional<Value>(): Value | undefined {
  return undefined;
}
