// Run after the whole screen tour: lists each route and each popup that is in none of its shots.
import { globSync, readFileSync } from 'node:fs';
import type { Sighting } from '../e2e/support/sighting';
import { popupFlags } from '../src/features/home/store/fields/popups';
import { routes, type Route } from '../src/navigation/routes';
import { findPopups } from './findPopups';
import { fail } from './shell';

const NEVER_ON_SCREEN: Partial<Record<Route, string>> = {
  [routes.BOTTOM_TAB_HOME]: 'the frame around the tabs',
  [routes.HOME_CORVENA_ORG]: "the name under which Corvena's home reports that it was shown",
};

const NEVER_OPENED: Record<string, string> = {
  ModalHalvrenAppError: 'no answer of the server and no action of the user raises its flag',
  modalTermsAndConditionsIsVisible: 'no answer of the server and no action of the user raises it',
};

/** Its popup is in no table of a home: the drawer draws it, and it is counted by its component. */
const DRAWERS_FLAG = 'isModalOrganizationContactInfoVisible';

const describe = ({ name, path }: { name: string; path: string }) => `${name} (${path})`;
const listOf = (lines: string[]) => lines.map((line) => `\n  ${line}`).join('');

const sightings: Sighting[] = globSync('build/tour/**/*.json').map((path) => JSON.parse(readFileSync(path, 'utf8')));
const seenRoutes = new Set(sightings.map(({ route }) => route));
const seenPopups = new Set(sightings.flatMap(({ popupHolders }) => popupHolders));

// Many entries of the homes' popup tables have no name but their flag.
const homePopups = Object.keys(popupFlags)
  .filter((flag) => flag !== DRAWERS_FLAG)
  .map((name) => ({ name, path: 'a popup flag of the homes' }));

const screens = Object.values(routes).filter((route) => !NEVER_ON_SCREEN[route]);
const popups = [...findPopups(), ...homePopups].filter(({ name }) => !NEVER_OPENED[name]);

// A shot knows a component only by its name, so one namesake would be counted for all.
const namesakes = popups.filter((popup) => popups.some((other) => other !== popup && other.name === popup.name));
if (namesakes.length > 0) fail(`A popup needs a name of its own:${listOf(namesakes.map(describe))}`);

const unseen = [
  ...screens.filter((route) => !seenRoutes.has(route)).map((route) => `the route ${route}`),
  ...popups.filter(({ name }) => !seenPopups.has(name)).map(describe),
];

if (unseen.length > 0) fail(`The screen tour does not show:${listOf(unseen)}`);
console.log(`${sightings.length} shots show all ${screens.length} routes and ${popups.length} popups.`);
