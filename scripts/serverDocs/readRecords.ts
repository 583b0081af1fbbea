import { relative } from 'node:path';
import { type Checker, isUnionType, type Symbol, SymbolFlags, type Type, TypeFlags } from 'typescript/sync';
import { withServerFunctions } from './compiler';

/** A type that has a name, and so is printed once. */
export interface NamedType {
  name: string;
  path: string;
  note: string;
  /** The app sends it: then null is a value, and not an absence. */
  isSent: boolean;
  text: string;
}

export interface FunctionTypes {
  note: string;
  params: string;
  answer: string;
}

const LINE_LENGTH = 110;
const ABSENT = TypeFlags.Undefined | TypeFlags.Void;
const EMPTY = ABSENT | TypeFlags.Null;
const PLAIN = TypeFlags.String | TypeFlags.Number | EMPTY;

/** How an answer is wrapped. The page of functions explains these. */
const WRAPPERS = ['ServerResult', 'ServerPayload', 'ServerRefusal', 'ServerSuccess', 'Acknowledgement'];

/** What reaches the app by another way than a call. */
const MESSAGES = {
  NotificationDetails: 'src/features/messaging/notifications/contract.ts',
  PaymentPageMessage: 'src/features/payments/contract.ts',
};

const indent = (text: string) => text.replaceAll('\n', '\n  ');

/** A text as comment lines. */
export function commentOf(text: string): string[] {
  const lines = [''];
  for (const word of text.split(' ').filter(Boolean)) {
    if (lines.at(-1)!.length + word.length >= LINE_LENGTH) lines.push('');
    lines.push(`${lines.pop()} ${word}`);
  }
  return lines.filter(Boolean).map((line) => `//${line}`);
}

/** The compiler's own order may change with any other file. Null stands last. */
const inOrder = (texts: string[]) =>
  [...new Set(texts)].sort(
    (one, other) =>
      Number(one === 'null') - Number(other === 'null') || Number(one) - Number(other) || (one < other ? -1 : 1),
  );

function join(texts: string[]): string {
  const kept = inOrder(texts);
  const line = kept.join(' | ').replace(/^ServerRefusal \| ServerSuccess/, 'ServerResult');
  return line.length > LINE_LENGTH && kept.length > 2 ? `\n  | ${kept.map(indent).join('\n  | ')}` : line;
}

class TypePrinter {
  private readonly named = new Map<string, NamedType>();
  private readonly waiting: [Type, Symbol, boolean][] = [];

  constructor(private readonly checker: Checker) {}

  /** What the source says of it. */
  noteOf(symbol: Symbol): string {
    const tag = this.checker.getJsDocTagsOfSymbol(symbol).find(({ name }) => name === 'provisional');
    const provisional = tag && `Provisional${tag.text ? `: ${tag.text}` : '.'}`;
    const texts = [this.checker.getDocumentationCommentOfSymbol(symbol), provisional];
    return texts.filter(Boolean).join(' ').replaceAll(/\s+/g, ' ');
  }

  print(type: Type, isSent: boolean): string {
    const wrapper = this.printWrapper(type, isSent);
    if (wrapper) return wrapper;
    const symbol = this.nameOf(type);
    if (symbol) {
      this.waiting.push([type, symbol, isSent]);
      return symbol.name;
    }
    if (isUnionType(type)) return this.printUnion(type, isSent);
    if (!(type.flags & (TypeFlags.Object | TypeFlags.Intersection))) {
      return type.flags & ABSENT ? 'nothing' : this.checker.typeToString(type).replaceAll('"', "'");
    }
    if (!this.checker.isArrayLikeType(type)) return this.printRecord(type, isSent);
    const item = this.print(this.checker.getTypeArguments(type as never)[0]!, isSent);
    return item.includes(' | ') && !item.startsWith('{') ? `(${item})[]` : `${item}[]`;
  }

  private printWrapper(type: Type, isSent: boolean): string | undefined {
    const alias = type.getAliasSymbol();
    const name = (alias ?? (type.flags & TypeFlags.Object ? type.getSymbol() : undefined))?.name;
    if (!name || !WRAPPERS.includes(name)) return undefined;
    const held = alias ? type.getAliasTypeArguments() : this.checker.getTypeArguments(type as never);
    const texts = held.map((part) => this.print(part, isSent));
    while (['number', 'nothing'].includes(texts.at(-1) ?? '')) texts.pop();
    return texts.length > 0 ? `${name}<${texts.join(', ')}>` : name;
  }

  private nameOf(type: Type): Symbol | undefined {
    const alias = type.getAliasSymbol();
    // What "string or number" is called tells nothing, unless the source says more of it.
    const isPlain = isUnionType(type) && type.getTypes().every(({ flags }) => flags & PLAIN);
    if (alias && !(isPlain && !this.noteOf(alias)) && type.getAliasTypeArguments().length === 0) return alias;
    const symbol = type.flags & TypeFlags.Object && !this.checker.isArrayLikeType(type) ? type.getSymbol() : undefined;
    return symbol?.name.startsWith('__') ? undefined : symbol;
  }

  private printUnion(type: Type, isSent: boolean): string {
    const parts = isUnionType(type) ? type.getTypes() : [type];
    const held = this.checker.getNonNullableType(type);
    const texts = this.nameOf(held)
      ? [this.print(held, isSent)]
      : parts.filter(({ flags }) => !(flags & EMPTY)).map((part) => this.print(part, isSent));
    if (isSent && parts.some(({ flags }) => flags & TypeFlags.Null)) texts.push('null');
    const isBoolean = texts.includes('true') && texts.includes('false');
    return join(texts.map((text) => (isBoolean && /^(true|false)$/.test(text) ? 'boolean' : text)));
  }

  private printRecord(type: Type, isSent: boolean): string {
    const symbols = this.checker.getPropertiesOfType(type);
    const types = this.checker.getTypeOfSymbol(symbols);
    const own = type.getAliasSymbol() ?? type.getSymbol();
    const told = new Set([own && this.noteOf(own)]);
    const lines = symbols.flatMap((symbol, index) => {
      const held = types[index]!;
      // A record shows the fields of those that it extends, so what is said of these stands before their first field.
      const owner = symbol.getParent();
      const origin = owner ? this.noteOf(owner) : '';
      const isNew = !told.has(origin);
      told.add(origin);
      const parts = isUnionType(held) ? held.getTypes() : [held];
      const isOptional =
        (symbol.flags & SymbolFlags.Optional) !== 0 || parts.some(({ flags }) => flags & (isSent ? ABSENT : EMPTY));
      return [
        ...(isNew ? commentOf(origin) : []),
        ...commentOf(this.noteOf(symbol)),
        `${symbol.name}${isOptional ? '?' : ''}: ${this.print(held, isSent)}`.replace(': \n', ':\n'),
      ];
    });
    const held = type.getStringIndexType() ?? type.getNumberIndexType();
    if (held && !(held.flags & TypeFlags.Never)) lines.push(`[key]: ${this.print(held, isSent)}`);

    const inline = lines.length > 0 ? `{ ${lines.join('; ')} }` : '{}';
    const isShort = inline.length < LINE_LENGTH && !/\n|\/\//.test(inline);
    return isShort ? inline : `{\n  ${lines.map(indent).join('\n  ')}\n}`;
  }

  /** Prints all that was named on the way. */
  finish(): NamedType[] {
    for (let next = this.waiting.pop(); next; next = this.waiting.pop()) {
      const [type, symbol, isSent] = next;
      const path = relative('', symbol.declarations[0]!.path);
      const known = this.named.get(symbol.name);
      if (known && known.path !== path) throw new Error(`${known.path} and ${path} both declare ${symbol.name}.`);
      if (known && (known.isSent || !isSent)) continue;
      const found = { name: symbol.name, path, note: this.noteOf(symbol), isSent, text: '' };
      this.named.set(symbol.name, found);
      found.text = isUnionType(type)
        ? join(
            type
              .getTypes()
              .filter(({ flags }) => isSent || !(flags & EMPTY))
              .map((part) => this.print(part, isSent)),
          )
            .replaceAll('\n  ', '\n')
            .trimStart()
        : this.printRecord(type, isSent);
    }
    return [...this.named.values()];
  }
}

/** The parameters and answers of every server function, and the types that they name. */
export const readRecords = () =>
  withServerFunctions((checker, functions, findType) => {
    const printer = new TypePrinter(checker);
    for (const [name, path] of Object.entries(MESSAGES)) printer.print(findType(path, name), false);
    const entries = checker.getPropertiesOfType(functions).map((symbol) => {
      const type = checker.getTypeOfSymbol(symbol);
      const print = (part: string, isSent: boolean) =>
        printer.print(checker.getTypeOfPropertyOfType(type, part)!, isSent);
      const types: FunctionTypes = {
        note: printer.noteOf(symbol),
        params: print('params', true),
        answer: print('answer', false),
      };
      return [symbol.name, types] as const;
    });
    return { functions: new Map(entries), types: printer.finish() };
  });
