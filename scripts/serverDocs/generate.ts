// Writes from the contracts the lists of server functions and records, and the app's tables of the fields that hold numbers and of the
// functions that change something. With --check it only tells whether they are up to date.
import { readFileSync, writeFileSync } from 'node:fs';
import { fail } from '../shell';
import { printFunctions } from './functionsPage';
import { readAnswerTypes, readNumberFields } from './readAnswerTypes';
import { readContracts } from './readContracts';
import { readRecords } from './readRecords';
import { printRecords } from './recordsPage';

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
    `A number in one answer and a text in another: ${newlyMixed.join(', ')}. The app would no longer turn such a number that comes as text into one, in any answer. See to every place that reads the number, and add it to MIXED_FIELDS.`,
  );
}

const contracts = readContracts();
const { functions, types } = readRecords();

const outputs = {
  'docs/server-functions.md': printFunctions(contracts, functions),
  'docs/server-records.md': printRecords(
    types,
    [...functions.values()].flatMap((entry) => Object.values(entry)),
  ),
  'src/core/server/numberFields.ts': tableOf(
    `The fields of answers that hold numbers, or lists of them. Left out, as texts elsewhere: ${mixed.join(', ')}.`,
    'NUMBER_FIELDS',
    numbers,
  ),
  'src/core/state/changingCalls.ts': tableOf(
    'The calls that change what other answers tell: an answer that was asked for before the end of one may be out of date.',
    'CHANGING_CALLS',
    contracts.functions
      .filter(({ isChanging }) => isChanging)
      .map(({ name }) => name)
      .sort(),
  ),
};

for (const [path, text] of Object.entries(outputs)) {
  if (!process.argv.includes('--check')) writeFileSync(path, text);
  else if (readFileSync(path, 'utf8') !== text) fail(`${path} is out of date: run "npm run docs:server".`);
}
