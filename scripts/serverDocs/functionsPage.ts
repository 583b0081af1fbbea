import { basename } from 'node:path';
import type { ProvisionalName, ServerFunction } from './readContracts';
import { commentOf, type FunctionTypes } from './readRecords';

const featureOf = ({ path }: { path: string }) => /^src\/(?:features\/)?([^/]+)/.exec(path)?.[1] ?? path;

const linkTo = (path: string) => `[${path.replace(/^src\/(features\/)?/, '')}](../${path})`;

const lineOf = ({ path, name, note }: ProvisionalName) =>
  `- \`${name}\` in [${basename(path)}](../${path})${note && `: ${note}`}`;

const listing = (name: string, { note, params, answer }: FunctionTypes) =>
  [
    ...commentOf(note),
    name,
    ...(params === 'nothing' || params === '{}' ? [] : [`  sends ${params.replaceAll('\n', '\n  ')}`]),
    `  answers ${answer.replaceAll('\n', '\n  ')}`,
  ].join('\n');

export function printFunctions(
  { functions, provisionalNames }: { functions: ServerFunction[]; provisionalNames: ProvisionalName[] },
  types: Map<string, FunctionTypes>,
): string {
  function sectionOf(feature: string): string[] {
    const own = functions.filter((entry) => featureOf(entry) === feature);
    const listings = own.map(({ name }) => listing(name, types.get(name)!));
    const contracts = [...new Set(own.map(({ path }) => path))].map(linkTo);
    const names = provisionalNames.filter((entry) => featureOf(entry) === feature).map(lineOf);
    return [
      `## ${feature}`,
      ...(own.length > 0 ? [`\`\`\`ts\n${listings.join('\n\n')}\n\`\`\``, `Declared in ${contracts.join(', ')}.`] : []),
      ...(names.length > 0 ? ['Provisional names:', names.join('\n')] : []),
    ];
  }

  const features = [...new Set([...functions, ...provisionalNames].map(featureOf))].sort();
  return `${[
    '# Server functions',
    `The ${functions.length} functions that the app knows, by feature, with what it sends and what it takes for an answer. A
name with a capital letter is a record: [server records](server-records.md) lists them all. A field with a \`?\` may be
missing. How to read \`ServerResult\` and its like is told in
[connecting a production server](production-server.md#a-call). What is marked as provisional is our own choice, to be
[confirmed first](production-server.md#what-to-confirm-first).`,
    'This page is made from the contracts by `npm run docs:server`. Do not edit it.',
    ...features.flatMap(sectionOf),
  ].join('\n\n')}\n`;
}
