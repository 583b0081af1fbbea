// Run after the whole screen tour: lists each route and each popup that is in none of its shots.
import { globSync, readFileSync } from 'node:fs';
import type { Sighting } from '../e2e/support/sighting';
import { routes, type Route } from '../src/navigation/routes';
import { fail } from './shell';
import { parseFile } from './source';

const NEVER_ON_SCREEN: Partial<Record<Route, string>> = {
  [routes.BOTTOM_TAB_HOME]: 'the frame around the tabs',
  [routes.HOME_CORVENA_ORG]: "the name under which Corvena's home reports that it was shown",
};

const NEVER_OPENED: Record<string, string> = {
  ModalHalvrenAppError: 'no answer of the server and no action of the user raises its flag',
  modalTermsAndConditionsIsVisible: 'no answer of the server says that the terms have changed',
};

const DRAWS_POPUP =
  /<(Modal|SimpleModal|PendrixCommonModal|BottomSheet|Popover|PickerModal|PhotoChooserSheet|TourOverlay)\b/;
const COMPONENT = /^(?:export )?(?:function|const) ([A-Z]\w*)/;
const TABLE_ENTRY = /\w+(?=: simplePopup\()/g;

function popupsOf(path: string) {
  const { text, program } = parseFile(path);
  return program.body
    .map(({ start, end }) => text.slice(start, end))
    .filter((declaration) => DRAWS_POPUP.test(declaration))
    .flatMap((declaration) => COMPONENT.exec(declaration)?.[1] ?? [])
    .concat(text.match(TABLE_ENTRY) ?? [])
    .map((name) => ({ name, path }));
}

const sightings: Sighting[] = globSync('build/tour/**/*.json').map((path) => JSON.parse(readFileSync(path, 'utf8')));
const seenRoutes = new Set(sightings.map(({ route }) => route));
const seenPopups = new Set(sightings.flatMap(({ popupHolders }) => popupHolders));

const screens = Object.values(routes).filter((route) => !NEVER_ON_SCREEN[route]);
const popups = globSync('src/{features,shell}/**/*.tsx', { exclude: ['**/*.test.tsx'] })
  .flatMap(popupsOf)
  .filter(({ name }) => !NEVER_OPENED[name]);
const unseen = [
  ...screens.filter((route) => !seenRoutes.has(route)).map((route) => `the route ${route}`),
  ...popups.filter(({ name }) => !seenPopups.has(name)).map(({ name, path }) => `${name} (${path})`),
];

if (unseen.length > 0) fail(`The screen tour does not show:\n${unseen.map((line) => `  ${line}`).join('\n')}`);
console.log(`${sightings.length} shots show all ${screens.length} routes and ${popups.length} popups.`);
