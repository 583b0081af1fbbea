import { readFileSync } from 'node:fs';
import { commentOf, type NamedType } from './readRecords';
import { readTables, type Table } from './readTables';

const QUOTED_NAME = /`(\w+)`/g;

interface Section {
  name: string;
  note: string;
  listing?: string;
}

/** The table whose values a type takes: `type Day = (typeof days)[keyof typeof days]`. */
const tableOf = ({ name, path }: NamedType) =>
  new RegExp(`type ${name} = \\(typeof (\\w+)\\)\\[keyof`).exec(readFileSync(path, 'utf8'))?.[1];

function sectionOfType(type: NamedType): Section {
  const table = tableOf(type);
  const note = [type.note, table && `One of \`${table}\`.`, type.isSent && 'The app sends it.']
    .filter(Boolean)
    .join(' ');
  return { name: type.name, note, listing: table ? undefined : type.text };
}

const sectionOfTable = ({ name, note, values }: Table): Section => ({
  name,
  note,
  listing: values.flatMap((entry) => [...commentOf(entry.note), `${entry.value} ${entry.name}`]).join('\n'),
});

/** The tables that a contract declares, and those that a text names. */
function choose(tables: Table[], texts: string[]): Table[] {
  const names = new Set(texts.flatMap((text) => [...text.matchAll(QUOTED_NAME)].map(([, name]) => name)));
  return tables.filter(({ name, path }) => path.endsWith('/contract.ts') || names.has(name));
}

export function printRecords(types: NamedType[], functionTexts: string[]): string {
  const ofTypes = types.map(sectionOfType);
  const texts = [...functionTexts, ...ofTypes.flatMap(({ note, listing = '' }) => [note, listing])];
  const sections = [...ofTypes, ...choose(readTables(), texts).map(sectionOfTable)];
  const keyOf = ({ name }: Section) => name.toLowerCase();
  sections.sort((one, other) => (keyOf(one) < keyOf(other) ? -1 : 1));
  const twice = sections.filter((section, index) => index > 0 && section.name === sections[index - 1]!.name);
  if (twice.length > 0) throw new Error(`Two records or tables have the name ${twice.map(({ name }) => name).join()}.`);

  return `${[
    '# Server records',
    `What the [server functions](server-functions.md) name, in alphabetical order: records with their fields, and tables of
values with the app's names for them. A field without a \`?\` must be there: the app may fail to show what lacks it. Null
means the same as a missing field, except in \`UserInfo\` and \`HomeData\`, where null empties a field that a missing one
leaves as it was. Of a picture, \`ratio\` is the width over the height, and \`widthPercentage\` its share of the window's
width. Money is in shekels. [The rules](production-server.md#the-rules) tell of times, steps and lists.`,
    'This page is made from the contracts by `npm run docs:server`. Do not edit it.',
    ...sections.flatMap(({ name, note, listing }) => [
      `## ${name}`,
      ...(note ? [note] : []),
      ...(listing ? [`\`\`\`ts\n${listing}\n\`\`\``] : []),
    ]),
  ].join('\n\n')}\n`;
}
