import { type Checker, isUnionType, SymbolFlags, type Type, TypeFlags } from 'typescript/sync';
import { withServerFunctions } from './compiler';

/** What a contract says of one value of an answer. A type is named by its place in `types`. */
export interface AnswerType {
  isNumber?: true;
  isText?: true;
  /** What a list holds. */
  item?: number;
  /** What the fields of a record hold. */
  fields?: Record<string, { type: number; isOptional?: true }>;
  /** The records or lists that it can also be. */
  others?: number[];
}

export interface AnswerTypes {
  types: AnswerType[];
  answers: Record<string, number>;
}

const EMPTY = TypeFlags.Undefined | TypeFlags.Null | TypeFlags.Void;

class AnswerReader {
  readonly types: AnswerType[] = [];
  private readonly places = new Map<number, number>();

  constructor(private readonly checker: Checker) {}

  /** Reads a type, and all that it holds, once. */
  read(type: Type): number {
    const known = this.places.get(type.id);
    if (known !== undefined) return known;
    const place = this.types.length;
    this.places.set(type.id, place);
    const found: AnswerType = {};
    this.types.push(found);
    this.describe(type, found);
    return place;
  }

  fieldsOf(type: Type): [name: string, type: Type, isOptional: boolean][] {
    const symbols = this.checker.getPropertiesOfType(type);
    const types = this.checker.getTypeOfSymbol(symbols);
    return symbols.map((symbol, index) => {
      const fieldType = types[index]!;
      const parts = isUnionType(fieldType) ? fieldType.getTypes() : [fieldType];
      const isOptional = (symbol.flags & SymbolFlags.Optional) !== 0 || parts.some(({ flags }) => flags & EMPTY);
      return [symbol.name, fieldType, isOptional];
    });
  }

  private describe(type: Type, found: AnswerType): void {
    const { flags } = type;
    if (flags & TypeFlags.NumberLike) found.isNumber = true;
    else if (flags & TypeFlags.StringLike) found.isText = true;
    else if (isUnionType(type)) this.describeUnion(type.getTypes(), found);
    else if (this.checker.isArrayLikeType(type)) {
      const [item] = this.checker.getTypeArguments(type as never);
      if (item) found.item = this.read(item);
    } else if (flags & (TypeFlags.Object | TypeFlags.Intersection)) {
      found.fields = {};
      for (const [name, field, isOptional] of this.fieldsOf(type))
        found.fields[name] = { type: this.read(field), ...(isOptional && { isOptional: true }) };
    }
  }

  private describeUnion(parts: readonly Type[], found: AnswerType): void {
    for (const part of parts) {
      if (part.flags & TypeFlags.NumberLike) found.isNumber = true;
      else if (part.flags & TypeFlags.StringLike) found.isText = true;
      else if (part.flags & (TypeFlags.Object | TypeFlags.Intersection)) (found.others ??= []).push(this.read(part));
    }
  }
}

/** What the contracts promise of every server function's answer, as the compiler sees it. */
export const readAnswerTypes = (): AnswerTypes =>
  withServerFunctions((checker, functions) => {
    const reader = new AnswerReader(checker);
    const answers = reader.fieldsOf(functions).map(([name, type]) => {
      const answer = reader.fieldsOf(type).find(([field]) => field === 'answer')!;
      return [name, reader.read(answer[1])];
    });
    return { types: reader.types, answers: Object.fromEntries(answers) };
  });

/**
 * The fields, by name, that are a number or a list of numbers in some answer, and nowhere only text. Those that may be
 * either are numbers too, to whoever reads both. `mixed` are the names that are a number here and a text there.
 */
export function readNumberFields({ types }: AnswerTypes): { numbers: string[]; mixed: string[] } {
  const withItems = (type: AnswerType): AnswerType[] => [
    type,
    ...[...(type.others ?? []), ...(type.item === undefined ? [] : [type.item])]
      .map((place) => types[place]!)
      .flatMap((part) => (part.fields ? [] : withItems(part))),
  ];
  const numbers = new Set<string>();
  const texts = new Set<string>();
  for (const [name, { type }] of types.flatMap(({ fields = {} }) => Object.entries(fields))) {
    const parts = withItems(types[type]!);
    const isText = parts.some((part) => part.isText);
    const isNumber = parts.some((part) => part.isNumber);
    if (isNumber && !isText) numbers.add(name);
    if (isText && !isNumber) texts.add(name);
  }
  const names = [...numbers].sort();
  return { numbers: names.filter((name) => !texts.has(name)), mixed: names.filter((name) => texts.has(name)) };
}
