import { globSync } from 'node:fs';
import { parseFile } from './source';

const COMPONENT = /^(?:export )?(?:function|const) ([A-Z]\w*)/;
const DRAWN = /<([A-Z]\w*)/g;
const RETURNED = /return [^<;]*<([A-Z]\w*)/g;

function componentsIn(folders: string) {
  return globSync(`src/${folders}/**/*.tsx`, { exclude: ['**/*.test.tsx'] }).flatMap((path) => {
    const { text, program } = parseFile(path);
    return program.body.flatMap(({ start, end }) => {
      const code = text.slice(start, end);
      const name = COMPONENT.exec(code)?.[1];
      return name ? [{ name, path, code }] : [];
    });
  });
}

const namesAny = (code: string, pattern: RegExp, names: Set<string>) =>
  [...code.matchAll(pattern)].some(([, name = '']) => names.has(name));

/** `names`, and the components that are one of them in another guise: they return it. */
function withWrappers(names: Set<string>, components: { name: string; code: string }[]): Set<string> {
  const wrappers = components.filter(({ name, code }) => !names.has(name) && namesAny(code, RETURNED, names));
  if (wrappers.length === 0) return names;
  return withWrappers(new Set([...names, ...wrappers.map(({ name }) => name)]), components);
}

/** The app's components that draw one of the kit's modals, sheets or popovers, and those that wrap such a component. */
export function findPopups(): { name: string; path: string }[] {
  const kit = withWrappers(new Set(['Overlay']), componentsIn('ui'));
  const components = componentsIn('{features,shell}');
  const drawers = components.filter(({ code }) => namesAny(code, DRAWN, kit));
  const popups = withWrappers(new Set(drawers.map(({ name }) => name)), components);
  return components.filter(({ name }) => popups.has(name));
}
