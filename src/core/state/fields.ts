import { compareStructural } from 'mobx';

/** A method that writes one field of a store. */
export function setterOf<Fields, Name extends keyof Fields>(fields: Fields, name: Name) {
  return (value: Fields[Name]): void => {
    fields[name] = value;
  };
}

/** Some of `Fields` as JSON carries them: an absent one says nothing, null empties it. */
export type RecordOf<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** An equal value leaves the old one in place: most answers repeat the last, and all that shows it would be drawn again. */
function write<Fields, Name extends keyof Fields>(target: Fields, name: Name, value: Fields[Name]): void {
  if (!compareStructural(target[name], value)) target[name] = value;
}

/** Writes those of the fields in `initial` that `record` carries; null brings back the initial value. */
export function copyFields<Fields extends object>(initial: Fields, record: RecordOf<Fields>, target: Fields): void {
  for (const name in initial) {
    const value = record[name];
    if (value !== undefined) write(target, name, value ?? initial[name]);
  }
}

/** Writes every field in `initial`: the record's value, or the initial one where it has none. */
export function replaceFields<Fields extends object>(initial: Fields, record: RecordOf<Fields>, target: Fields): void {
  for (const name in initial) write(target, name, record[name] ?? initial[name]);
}

/** The names of a table's fields. */
export const namesOf = <Fields extends object>(fields: Fields) => Object.keys(fields) as (keyof Fields)[];
