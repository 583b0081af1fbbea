// Writes from the contracts the list of server functions, and the app's tables of the fields that hold numbers and of the
// functions that change something. With --check it only tells whether they are up to date.
import { readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { fail } from '../shell';
import { readAnswerTypes, readNumberFields } from './readAnswerTypes';
import { readContracts, type ProvisionalName, type ServerFunction } from './readContracts';

const featureOf = ({ path }: { path: string }) => /^src\/(?:features\/)?([^/]+)/.exec(path)?.[1] ?? path;
const cell = (type: string) => (type === 'void' ? '' : `\`${type.replaceAll('|', '\\|')}\``);

function rowOf({ path, name, params, answer, provisional }: ServerFunction): string {
  const mark = provisional === undefined ? '' : ` **provisional**${provisional && `: ${provisional}`}`;
  return `| [${name}](../${path})${mark} | ${cell(params)} | ${cell(answer)} |`;
}

const lineOf = ({ path, name, note }: ProvisionalName) =>
  `- \`${name}\` in [${basename(path)}](../${path})${note && `: ${note}`}`;

const { functions, provisionalNames } = readContracts();

function sectionOf(feature: string): string[] {
  const rows = functions.filter((entry) => featureOf(entry) === feature).map(rowOf);
  const names = provisionalNames.filter((entry) => featureOf(entry) === feature).map(lineOf);
  return [
    `## ${feature}`,
    ...(rows.length > 0 ? [['| function | sends | answers |', '| --- | --- | --- |', ...rows].join('\n')] : []),
    ...(names.length > 0 ? ['Provisional names:', names.join('\n')] : []),
  ];
}

const features = [...new Set([...functions, ...provisionalNames].map(featureOf))].sort();
const page = `${[
  '# Server functions',
  `The ${functions.length} functions that the app calls, by feature. Each name links to its contract, where the types are.
What is marked as provisional is our own choice: see [connecting a production server](production-server.md).`,
  'This page is made from the contracts by `npm run docs:server`. Do not edit it.',
  ...features.flatMap(sectionOf),
].join('\n\n')}\n`;

const tableOf = (
  comment: string,
  name: string,
  entries: string[],
) => `// Made from the contracts by \`npm run docs:server\`. Do not edit it.

/** ${comment} */
export const ${name}: ReadonlySet<string> = new Set([
${entries.map((entry) => `  '${entry}',`).join('\n')}
]);
`;

/**
 * A number in one answer and a text in another: the app leaves them as the server sent them, and whoever reads the number
 * must take its text too.
 */
const MIXED_FIELDS = ['createdAt', 'errorCode', 'type'];

const { numbers, mixed } = readNumberFields(readAnswerTypes());
const newlyMixed = mixed.filter((name) => !MIXED_FIELDS.includes(name));
if (newlyMixed.length > 0) {
  fail(
    `A number in one answer and a text in another: ${newlyMixed.join(', ')}. The app would no longer turn such a number that comes as text into one, in any answer. Name the new field otherwise, or see to every place that reads the number and add it to MIXED_FIELDS.`,
  );
}

const outputs = {
  'docs/server-functions.md': page,
  'src/core/server/numberFields.ts': tableOf(
    `The fields of answers that hold numbers, or lists of them. Left out, as texts elsewhere: ${mixed.join(', ')}.`,
    'NUMBER_FIELDS',
    numbers,
  ),
  'src/core/state/changingCalls.ts': tableOf(
    'The calls that change what other answers tell: an answer that was asked for before the end of one may be out of date.',
    'CHANGING_CALLS',
    functions
      .filter(({ isChanging }) => isChanging)
      .map(({ name }) => name)
      .sort(),
  ),
};

for (const [path, text] of Object.entries(outputs)) {
  if (!process.argv.includes('--check')) writeFileSync(path, text);
  else if (readFileSync(path, 'utf8') !== text) fail(`${path} is out of date: run "npm run docs:server".`);
}
