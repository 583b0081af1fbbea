import { toNumber } from '@/core/math';
import { isRecord } from './json';

type PlainShape = 'text' | 'number' | 'record' | 'list';

/** What a stored value must look like: a plain kind, a list of one shape, or a record with the shapes of its fields. */
export type Shape = PlainShape | [item: Shape] | { [field: string]: Shape };

/** A record whose keys are not known beforehand. */
type HasFreeKeys<Value> = [keyof Value] extends [never]
  ? true
  : Record<never, never> extends Required<Value>
    ? true
    : false;

type ShapeOf<Value> = Value extends string
  ? 'text'
  : Value extends number
    ? 'number'
    : Value extends (infer Item)[]
      ? [ShapeOf<Item>]
      : HasFreeKeys<Value> extends true
        ? 'record'
        : Shapes<Value>;

/** The shapes of a record's fields. Flags have none: any value will do for one. */
export type Shapes<Fields> = {
  [Name in keyof Fields as NonNullable<Fields[Name]> extends boolean ? never : Name]-?: ShapeOf<
    NonNullable<Fields[Name]>
  >;
};

/** The shapes of the fields that start out absent. The others have the shape of their initial value. */
export type OptionalShapes<Fields> = Shapes<{
  [Name in keyof Fields as undefined extends Fields[Name] ? Name : never]: Fields[Name];
}>;

// Records hold what the server sent, and it may send a number as text or an id as a number.
const MENDERS: Record<PlainShape, (value: unknown) => unknown> = {
  text: (value) => (typeof value === 'string' || typeof value === 'number' ? String(value) : undefined),
  number: toNumber,
  record: (value) => (isRecord(value) ? value : undefined),
  list: (value) => (Array.isArray(value) ? value.filter((item) => item != null) : undefined),
};

function mend(value: unknown, shape: Shape): unknown {
  if (typeof shape === 'string') return MENDERS[shape](value);
  if (!Array.isArray(shape)) return isRecord(value) ? withoutDamagedFields(value, shape) : undefined;
  return Array.isArray(value) ? MENDERS.list(value.map((item) => mend(item, shape[0]))) : undefined;
}

function shapeOf(initial: unknown): Shape | undefined {
  if (typeof initial === 'string') return 'text';
  if (typeof initial === 'number') return 'number';
  if (Array.isArray(initial)) return 'list';
  return isRecord(initial) ? 'record' : undefined;
}

/** A stored record without the fields, at any depth, whose values have the wrong shape. */
export function withoutDamagedFields<Stored extends object>(
  record: Stored,
  shapes: Record<string, Shape>,
  initial: Record<string, unknown> = {},
): Stored {
  const mended = Object.entries(record).flatMap(([name, value]) => {
    const shape = shapes[name] ?? shapeOf(initial[name]);
    return shape && value !== null ? [[name, mend(value, shape)]] : [];
  });
  return { ...record, ...Object.fromEntries(mended) };
}
