import { isRecord } from './json';

export type Shape = 'text' | 'number' | 'record' | 'list';

type ShapeOf<Value> = Value extends string
  ? 'text'
  : Value extends number
    ? 'number'
    : Value extends unknown[]
      ? 'list'
      : 'record';

/** The shapes of the fields that start out absent. The others have the shape of their initial value. */
export type OptionalShapes<Fields> = {
  [Name in keyof Fields as undefined extends Fields[Name] ? Name : never]: ShapeOf<NonNullable<Fields[Name]>>;
};

// Records hold what the server sent, and it may send a number as text or an id as a number.
const MENDERS: Record<Shape, (value: unknown) => unknown> = {
  text: (value) => (typeof value === 'string' || typeof value === 'number' ? String(value) : undefined),
  number(value) {
    const number = typeof value === 'string' && value ? Number(value) : value;
    return Number.isFinite(number) ? number : undefined;
  },
  record: (value) => (isRecord(value) ? value : undefined),
  list: (value) => (Array.isArray(value) ? value.filter((item) => item != null) : undefined),
};

function shapeOf(initial: unknown): Shape | undefined {
  if (typeof initial === 'string') return 'text';
  if (typeof initial === 'number') return 'number';
  if (Array.isArray(initial)) return 'list';
  return isRecord(initial) ? 'record' : undefined;
}

/** A stored record without the fields whose values have the wrong shape. Any value will do for a flag. */
export function withoutDamagedFields<Stored extends object>(
  record: Stored,
  initial: Record<string, unknown>,
  optionalShapes: Record<string, Shape>,
): Stored {
  const mended = Object.entries(record).flatMap(([name, value]) => {
    const shape = optionalShapes[name] ?? shapeOf(initial[name]);
    return shape && value !== null ? [[name, MENDERS[shape](value)]] : [];
  });
  return { ...record, ...Object.fromEntries(mended) };
}
