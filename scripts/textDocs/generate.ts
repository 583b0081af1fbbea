// Lists the texts that are tagged as provisional. With --check it only tells whether the list is up to date.
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { textTables } from '@/resources/texts/all';
import type { TextEntry, TextTable } from '@/resources/texts/types';
import { fail } from '../shell';

const OUTPUT = 'docs/texts-to-confirm.md';
const TAGGED = /\/\*\* @provisional (?<topic>.+?) \*\/\s*'(?<key>[^']+)'/g;

const texts: TextTable = Object.assign({}, ...textTables.map((getTable) => getTable()));

const wordingsOf = (entry: TextEntry): string[] =>
  typeof entry === 'string' ? [entry] : Object.values(entry).flatMap(wordingsOf);

const tagged = globSync('src/resources/texts/*/*.ts')
  .map((path) => path.replaceAll('\\', '/'))
  .sort()
  .flatMap((path) =>
    Array.from(readFileSync(path, 'utf8').matchAll(TAGGED), ({ groups: { topic = '', key = '' } = {} }) => ({
      topic,
      line: `- ${wordingsOf(texts[key]?.en ?? key).join(' / ')} ([${basename(path, '.ts')}](../${path}): \`${key}\`)`,
    })),
  );

const page = `${[
  '# Texts to confirm',
  `These ${tagged.length} texts state terms, promises or advice that we wrote ourselves. Before a release, whoever runs the
programme reads them in all three languages, and changes or confirms them. A text leaves the list when its
\`@provisional\` tag is removed.`,
  'This page is made from the texts by `npm run docs:texts`. Do not edit it.',
  ...[...new Set(tagged.map(({ topic }) => topic))].sort().flatMap((topic) => [
    `## ${topic}`,
    tagged
      .filter((text) => text.topic === topic)
      .map(({ line }) => line)
      .join('\n'),
  ]),
].join('\n\n')}\n`;

if (!process.argv.includes('--check')) writeFileSync(OUTPUT, page);
else if (readFileSync(OUTPUT, 'utf8') !== page) fail(`${OUTPUT} is out of date: run "npm run docs:texts".`);
