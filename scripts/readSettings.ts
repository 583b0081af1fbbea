import { EDITIONS, SETTING_KINDS, type Settings } from '../src/platform/settings/types';
import { readDevelopmentServer } from './developmentServer';

type Environment = Record<string, string | undefined>;
type Kind = (typeof SETTING_KINDS)[keyof typeof SETTING_KINDS];

/** A development build talks to `npm start` on this computer. */
function readDevelopmentDefaults(environment: Environment): Environment {
  const { origin } = readDevelopmentServer(environment);
  return {
    BASE_URL: `${origin}/api/`,
    LOCATOR_URL: `${origin}/locator`,
    CONNECTIVITY_PROBE_URL: `${origin}/probe`,
    LOG_URL: `${origin}/logs`,
    PENDRIX_WEB_SITE_URL: `${origin}/vendors/site/`,
  };
}

/** Switches that would give real users made-up steps, or none. */
const TEST_SWITCHES = [
  'IS_MOCK_DATA_POINTS',
  'IS_MAKE_E2E_TEST_COMPATIBLE',
  'IS_DISABLE_GOOGLE_FIT',
  'IS_DEV',
] as const satisfies (keyof Settings)[];

const FLAGS: Record<string, boolean> = { '1': true, true: true, '0': false, false: false };

/** Names are appended to the address of a folder, which may have been given without its last slash. */
export function endFolder<Value>(name: string, value: Value): Value | string {
  const kinds: Record<string, string> = SETTING_KINDS;
  const isFolder = kinds[name] === 'folder' || kinds[name] === 'serverFolder';
  return isFolder && typeof value === 'string' ? value.replace(/[^/]$/, '$&/') : value;
}

function readAddress(name: string, value: string, isDevelopment: boolean): string {
  const protocol = URL.canParse(value) ? new URL(value).protocol : undefined;
  if (protocol !== 'https:' && !(isDevelopment && protocol === 'http:')) {
    throw new Error(`${name} must be an https address, not "${value}".`);
  }
  return endFolder(name, value);
}

function readValue(name: string, kind: Kind, value: string, isDevelopment: boolean): string | boolean {
  switch (kind) {
    case 'text':
      return value;
    case 'flag':
      if (FLAGS[value] === undefined) throw new Error(`${name} must be 1 or 0, not "${value}".`);
      return FLAGS[value];
    case 'json':
      try {
        JSON.parse(value);
      } catch {
        throw new Error(`${name} must be JSON, not "${value}".`);
      }
      return value;
    default:
      return readAddress(name, value, isDevelopment);
  }
}

/** The settings of a phone build. Throws one line that names the first missing or malformed one. */
export function readSettings(environment: Environment): Settings {
  // A release build that names no environment must not fall back to the development server.
  const type = environment.ENVIRONMENT_TYPE || (environment.NODE_ENV === 'production' ? 'production' : 'development');
  const isDevelopment = type === 'development';

  // The native build reads the settings again. A default could put one edition's script into another's app.
  const wanted = environment.APP_EDITION || (isDevelopment ? 'PENDRIX' : '');
  const edition = EDITIONS.find((name) => name === wanted.toUpperCase());
  if (!edition) {
    const fault = wanted
      ? `must be one of ${EDITIONS.join(', ')}, not "${wanted}"`
      : `is missing: a ${type} build needs it`;
    throw new Error(`APP_EDITION ${fault}.`);
  }

  const defaults = isDevelopment ? readDevelopmentDefaults(environment) : {};
  const values = Object.entries(SETTING_KINDS).flatMap(([name, kind]) => {
    const value = environment[name] || defaults[name];
    if (value) return [[name, readValue(name, kind, value, isDevelopment)]];
    if (kind === 'server' || kind === 'serverFolder') throw new Error(`${name} is missing: a ${type} build needs it.`);
    return [];
  });
  const settings: Settings = { ...Object.fromEntries(values), APP_EDITION: edition, ENVIRONMENT_TYPE: type };
  const testSwitch = TEST_SWITCHES.find((name) => settings[name]);
  if (type === 'production' && testSwitch)
    throw new Error(`${testSwitch} is for tests: a production build refuses it.`);
  return settings;
}
