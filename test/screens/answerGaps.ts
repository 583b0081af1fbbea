import { execFileSync } from 'node:child_process';
import type { AnswerType, AnswerTypes } from '../../scripts/serverDocs/readAnswerTypes';
import type { Fault } from './faults';

const KEPT = [
  // Without them a user changes organisation or language, which is another test.
  'segment',
  'localeInfo',
  'token',
  // An answer that lacks all that was asked for is a failure.
  'publicEvent',
  'publicEvents',
  'auction',
  'syncStepsBucketParams',
];

const printed = execFileSync('node_modules/.bin/tsx', ['scripts/serverDocs/printAnswerTypes.ts'], {
  encoding: 'utf8',
  maxBuffer: 1e8,
});
const { types, answers }: AnswerTypes = JSON.parse(printed);

const typesAt = (places: number[]): AnswerType[] =>
  places.flatMap((place) => {
    const type = types[place]!;
    return [type, ...typesAt(type.others ?? [])];
  });

type Change = (value: unknown, isOptional: boolean, isNumber: boolean) => unknown;

function changeWithin(value: unknown, places: number[], change: Change): unknown {
  const shapes = typesAt(places);
  if (Array.isArray(value)) {
    const items = shapes.flatMap(({ item }) => item ?? []);
    return value.map((item) => changeWithin(item, items, change));
  }
  if (typeof value !== 'object' || value === null)
    return change(
      value,
      false,
      shapes.some(({ isNumber }) => isNumber),
    );
  const fields = Object.entries(value).map(([name, held]) => {
    const declared = shapes.flatMap((shape) => shape.fields?.[name] ?? []);
    const isOptional = declared.length > 0 && declared.every((field) => field.isOptional) && !KEPT.includes(name);
    const inner = declared.map(({ type }) => type);
    const changed = change(held, isOptional, false);
    return [name, changed === held ? changeWithin(held, inner, change) : changed];
  });
  return Object.fromEntries(fields);
}

/** The fields that no contract declares. A record without declared fields may hold any. */
function findUndeclared(value: unknown, places: number[], path: string): string[] {
  const shapes = typesAt(places);
  if (Array.isArray(value)) {
    const items = shapes.flatMap(({ item }) => item ?? []);
    return value.flatMap((item) => findUndeclared(item, items, path));
  }
  if (typeof value !== 'object' || value === null) return [];
  const records = shapes.flatMap(({ fields = {} }) => (Object.keys(fields).length > 0 ? [fields] : []));
  if (records.length === 0) return [];
  return Object.entries(value).flatMap(([name, held]) => {
    const declared = records.flatMap((fields) => fields[name]?.type ?? []);
    return declared.length === 0 ? [`${path}.${name}`] : findUndeclared(held, declared, `${path}.${name}`);
  });
}

const undeclared = new Set<string>();

/** What the development server sent beyond the contracts since this was last asked. The app must not come to rely on it. */
export function takeUndeclaredFields(): string[] {
  const fields = [...undeclared];
  undeclared.clear();
  return fields;
}

const changing =
  (change: Change): Fault =>
  async (answer, name) => {
    const reply = await answer();
    const place = answers[name];
    if (reply === 'drop' || reply.status !== 200 || place === undefined) return reply;
    const body = JSON.parse(JSON.stringify(reply.body ?? null));
    for (const field of findUndeclared(body, [place], name)) undeclared.add(field);
    return { ...reply, body: changeWithin(body, [place], change) };
  };

const isTextOrNumber = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** The records, lists and switches stay, and with them the sentences that tell of what is missing. */
export const withoutOptionalTexts = changing((value, isOptional) =>
  isOptional && isTextOrNumber(value) ? null : value,
);

/** Answers that keep to the contracts, and no more. */
export const GAPS: Record<string, Fault> = {
  'optional fields are null': changing((value, isOptional) => (isOptional ? null : value)),
  'numbers are text': changing((value, _isOptional, isNumber) =>
    isNumber && typeof value === 'number' ? String(value) : value,
  ),
};
