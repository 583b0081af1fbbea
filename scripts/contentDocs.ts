// Writes the list of files for the content server from their tables. With --check it only tells whether the list is up to
// date, and with --unused it prints the entries that no screen draws yet.
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { listServedAnimations, listServedPictures, type ListedFile } from '../src/editions/served/listFiles';
import { fail } from './shell';

const OUTPUT = 'docs/content-files.md';
const LANGUAGES: Record<string, string> = { he: 'in Hebrew', en: 'in English', ar: 'in Arabic' };

const pictures = listServedPictures();
const animations = listServedAnimations();

const nameOf = (only: string) =>
  LANGUAGES[only] ?? only.toLowerCase().replace(/^\w|_org$/g, (part) => (part === '_org' ? '' : part.toUpperCase()));

function lookOf({ hasWords, isGround }: ListedFile): string {
  return [hasWords && 'carries its own words', isGround && 'a background: its edges may be cut']
    .filter(Boolean)
    .join('; ');
}

function sizeOf({ ratio, widthPercentage }: ListedFile): string {
  return `${+ratio.toFixed(2)} | ${widthPercentage ? `${Math.round(widthPercentage)}%` : ''}`;
}

const rowOf = (file: ListedFile) =>
  `| \`${file.path}\` | ${sizeOf(file)} | ${lookOf(file)} | ${file.shows}${file.only ? ` (${nameOf(file.only)})` : ''} |`;

const sections = Object.entries(Object.groupBy(pictures, ({ area }) => area)).flatMap(([area, files = []]) => [
  `## ${area}`,
  ['| path | ratio | width | look | shows |', '| --- | --- | --- | --- | --- |', ...files.map(rowOf)].join('\n'),
]);

const page = `${[
  '# Content files',
  `An operator may supply ${pictures.length} pictures and ${animations.length} animations in place of the app's own. Put them on any https server, in these
folders, and set \`CONTENT_URL\` to its address for the build. Each file is optional: the app shows its own artwork for one
that is missing.`,
  `- **Path**: below \`CONTENT_URL\`, as it is asked for. A server takes "%2B" and the like for
  the sign itself; some storage services also take "+" for a blank, so there "0+-+Pendrix" is a folder named "0 - Pendrix".
- **Ratio**: width over height. A picture of another ratio is shown whole, in the same place.
- **Width**: the share of the screen's width, where it is always the same. Three times that many points is sharp on any phone.
- **Look**: most pictures have no words, since the app writes its own over or under them in the user's language. Where a file
  carries its own words, the app leaves its own out.`,
  `Phones keep a picture once they have it, so a replaced file reaches them late. To see the places, choose "A plate for each
file" as the operator's pictures in the launcher of \`npm start\`.`,
  'This page is made from `src/editions/served` by `npm run docs:content`. Do not edit it.',
  ...sections,
  '## animations',
  ['| path | shows |', '| --- | --- |', ...animations.map(({ path, shows }) => `| \`${path}\` | ${shows} |`)].join(
    '\n',
  ),
].join('\n\n')}\n`;

/** The entries that no file which draws served pictures names, whole or by the start of a name that it puts together. */
function findUnused(): string[] {
  const code = globSync('src/{shell,features,ui,navigation,editions/sets}/**/*.{ts,tsx}', { exclude: ['**/*.test.*'] })
    .map((path) => readFileSync(path, 'utf8'))
    .filter((text) => /\/served\/|\bserved(=|: ')/.test(text))
    .join('\n');
  const starts = Array.from(code.matchAll(/`([a-z]\w{4,})\$\{/g), ([, start = '']) => start);
  const isUsed = (name: string) =>
    new RegExp(`['"]${name}['"]`).test(code) || starts.some((start) => name.startsWith(start));
  return [...new Set([...pictures, ...animations].map(({ name }) => name))].filter((name) => !isUsed(name));
}

if (process.argv.includes('--unused')) {
  const unused = findUnused();
  console.log(`${unused.length} entries are drawn by no screen:${unused.map((name) => `\n  ${name}`).join('')}`);
} else if (!process.argv.includes('--check')) writeFileSync(OUTPUT, page);
else if (readFileSync(OUTPUT, 'utf8') !== page) fail(`${OUTPUT} is out of date: run "npm run docs:content".`);
