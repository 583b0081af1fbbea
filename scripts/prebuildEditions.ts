// Generates the Android and iOS projects of every edition under build/native, and checks that each is its own app.
import { execFile } from 'node:child_process';
import { cpSync, globSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { resolve } from 'node:path';
import { promisify } from 'node:util';
import { identities } from '../src/editions/identities';
import { EDITIONS, type Edition } from '../src/platform/settings/types';
import { EXPO_ENVIRONMENT, fail, PRODUCTION_ENVIRONMENT } from './shell';

const OUTPUT = 'build/native';

/** A copy of the project to generate in, which leaves a developer's own `android` and `ios` folders alone. */
function makeProject(folder: string): void {
  mkdirSync(folder, { recursive: true });
  for (const name of ['app.config.ts', 'package.json']) cpSync(name, `${folder}/${name}`);
  for (const name of ['assets', 'node_modules', 'scripts', 'src'])
    symlinkSync(resolve(name), `${folder}/${name}`, 'junction');
}

async function prebuild(edition: Edition): Promise<void> {
  const folder = `${OUTPUT}/${edition.toLowerCase()}`;
  makeProject(folder);
  const env = { ...process.env, ...EXPO_ENVIRONMENT, ...PRODUCTION_ENVIRONMENT, APP_EDITION: edition };
  await promisify(execFile)(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
    cwd: folder,
    env,
  });

  const { name, id, scheme } = identities[edition];
  const expected = {
    'android/app/build.gradle': [`applicationId '${id}'`],
    'android/app/src/main/AndroidManifest.xml': [
      `scheme="${scheme}"`,
      'READ_STEPS',
      'READ_PHONE_STATE" tools:node="remove"',
      'usesCleartextTraffic="false"',
    ],
    'android/app/src/main/res/values/strings.xml': [`>${name}<`],
    'ios/*.xcodeproj/project.pbxproj': [`PRODUCT_BUNDLE_IDENTIFIER = "${id}"`],
    'ios/*/Info.plist': [`>${name}<`, `>${scheme}<`, 'NSHealthShareUsageDescription'],
    'ios/*/*.entitlements': ['com.apple.developer.healthkit', '>production<'],
  };
  for (const [pattern, texts] of Object.entries(expected)) {
    const [path] = globSync(`${folder}/${pattern}`);
    const content = path ? readFileSync(path, 'utf8') : '';
    for (const text of texts) if (!content.includes(text)) fail(`${edition}: ${pattern} lacks ${text}`);
  }
  console.log(`${edition}: ${id}`);
}

rmSync(OUTPUT, { recursive: true, force: true });
Promise.all(EDITIONS.map(prebuild))
  // The projects link back to the sources, and the bundler and the test runners would follow them.
  .then(() => rmSync(OUTPUT, { recursive: true }))
  .catch((error: unknown) => fail(String(error)));
