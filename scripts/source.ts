import { readFileSync } from 'node:fs';
import { parseSync } from 'oxc-parser';

/** A source file's text, syntax tree and comments. */
export function parseFile(path: string) {
  const text = readFileSync(path, 'utf8');
  const { program, comments } = parseSync(path, text);
  return { text, program, comments };
}
