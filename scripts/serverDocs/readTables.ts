import { globSync } from 'node:fs';
import type { ObjectExpression } from 'oxc-parser';
import { parseFile } from '../source';

/** The values that a field may have, by the names that the app gives them. */
export interface Table {
  name: string;
  path: string;
  note: string;
  values: { name: string; value: string; note: string }[];
}

const textOf = (comment: string) =>
  comment
    .replaceAll(/^\s*\*/gm, '')
    .replace(/@provisional ?/, '**Provisional** ')
    .replaceAll(/\s+/g, ' ')
    .trim();

function readFile(path: string): Table[] {
  const { text, program, comments } = parseFile(path);
  const noteBefore = (start: number) => {
    const comment = comments.find(({ end }) => end <= start && !text.slice(end, start).trim());
    return comment ? textOf(comment.value) : '';
  };
  const valuesOf = ({ properties }: ObjectExpression) =>
    properties.flatMap((property) => {
      if (property.type !== 'Property' || property.value.type !== 'Literal') return [];
      const { key, value, start } = property;
      return [
        { name: text.slice(key.start, key.end), value: text.slice(value.start, value.end), note: noteBefore(start) },
      ];
    });

  return program.body.flatMap((statement) => {
    if (statement.type !== 'ExportNamedDeclaration' || statement.declaration?.type !== 'VariableDeclaration') return [];
    const [{ id, init } = {}] = statement.declaration.declarations;
    if (id?.type !== 'Identifier' || init?.type !== 'TSAsExpression' || init.expression.type !== 'ObjectExpression')
      return [];
    const values = valuesOf(init.expression);
    return values.length > 0 ? [{ name: id.name, path, note: noteBefore(statement.start), values }] : [];
  });
}

/** The app's tables of named values. */
export const readTables = (): Table[] =>
  globSync('src/**/*.ts', { exclude: ['**/*.test.*', 'src/resources/**'] })
    .map((path) => path.replaceAll('\\', '/'))
    .sort()
    .flatMap(readFile);
