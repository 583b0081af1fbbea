// Generates the Android and iOS projects of every edition under build/native, and checks that each is its own app.
import { execFile } from 'node:child_process';
import { cpSync, globSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { promisify } from 'node:util';
import { version } from '../package.json';
import { identities } from '../src/editions/identities';
import { termsPageOf } from '../src/editions/termsPage';
import { EDITIONS, type Edition } from '../src/platform/settings/types';
import { EXPO_ENVIRONMENT, fail, PRODUCTION_ENVIRONMENT } from './shell';

const OUTPUT = 'build/native';

const CERTIFICATE = 'updates.pem';
const CERTIFICATE_TEXT = 'The certificate of the updates';

/** The settings that change the native projects, beside the least that a build needs. */
const STORE_ENVIRONMENT = {
  UPDATES_URL: 'https://updates.example.com/',
  UPDATES_CERTIFICATE: CERTIFICATE,
  FACEBOOK_APP_ID: '1234',
  FACEBOOK_CLIENT_TOKEN: 'token',
  BUILD_OF_VERSION: '7',
};

/** A copy of the project to generate in, which leaves a developer's own `android` and `ios` folders alone. */
function makeProject(folder: string): void {
  mkdirSync(folder, { recursive: true });
  for (const name of ['app.config.ts', 'package.json']) cpSync(name, `${folder}/${name}`);
  writeFileSync(`${folder}/${CERTIFICATE}`, CERTIFICATE_TEXT);
  for (const name of ['assets', 'modules', 'node_modules', 'scripts', 'src'])
    symlinkSync(resolve(name), `${folder}/${name}`, 'junction');
}

function read(folder: string, pattern: string): string {
  const [path] = globSync(`${folder}/${pattern}`);
  return path ? readFileSync(path, 'utf8') : '';
}

/** Each question for a permission explains itself in our own words, in every language. */
function checkPermissionTexts(edition: Edition, folder: string): void {
  const questions = read(folder, 'ios/*/Info.plist').matchAll(/<key>(\w+UsageDescription\w*)<\/key>\s*<string>(.*)</g);
  const strings = ['en', 'he', 'ar'].map((name) => read(folder, `ios/*/Supporting/${name}.lproj/InfoPlist.strings`));
  for (const [, key, english] of questions) {
    if (!strings[0]?.includes(`"${key}" = "${english}";`)) fail(`${edition}: ${key} has a library's text: ${english}`);
    if (!strings.every((texts) => texts.includes(`"${key}" = `))) fail(`${edition}: ${key} is not in every language.`);
  }
}

const HEALTH_PERMISSIONS = ['STEPS', 'HEART_RATE', 'SLEEP', 'WEIGHT'];
const BLOCKED_PERMISSIONS = ['READ_PHONE_STATE', 'SYSTEM_ALERT_WINDOW', 'permission.AD_ID', 'ACCESS_ADSERVICES_AD_ID'];

/** An edition declares what it reads and no more, or Google Play refuses it. */
function checkAndroidManifest(edition: Edition, manifest: string): void {
  const declared = HEALTH_PERMISSIONS.filter((kind) => manifest.includes(`"android.permission.health.READ_${kind}"`));
  const expected = edition === 'MEROVA' ? HEALTH_PERMISSIONS : ['STEPS'];
  if (String(declared) !== String(expected))
    fail(`${edition} declares the health data ${declared.join()}, not ${expected.join()}`);

  for (const name of BLOCKED_PERMISSIONS) {
    if (!manifest.includes(`${name}" tools:node="remove"`)) fail(`${edition} does not block ${name}`);
  }
  const privacyPage = `PRIVACY_PAGE" android:value="${PRODUCTION_ENVIRONMENT.PENDRIX_WEB_SITE_URL}${termsPageOf(edition)}"`;
  for (const text of ['permission.ACTIVITY_RECOGNITION"', 'permission.POST_NOTIFICATIONS"', privacyPage]) {
    if (!manifest.includes(text)) fail(`${edition}: the Android manifest lacks ${text}`);
  }
  // The library's plugin would have the privacy link open the app itself.
  if (manifest.includes('PERMISSIONS_RATIONALE')) fail(`${edition} opens the app for Health Connect's privacy link`);
}

/** Without the module an Android app counts no steps, and says nothing of it. */
async function checkLocalModule(folder: string): Promise<void> {
  const linker = ['node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js', 'resolve', '-p', 'android'];
  const { stdout } = await promisify(execFile)(process.execPath, [...linker, '--json'], { cwd: folder });
  if (!stdout.includes('expo.modules.phonehealth.StepRecordingModule')) fail('modules/phone-health is not linked');
}

async function prebuild(edition: Edition): Promise<void> {
  const folder = `${OUTPUT}/${edition.toLowerCase()}`;
  makeProject(folder);
  const env = {
    ...process.env,
    ...EXPO_ENVIRONMENT,
    ...PRODUCTION_ENVIRONMENT,
    ...STORE_ENVIRONMENT,
    APP_EDITION: edition,
  };
  await promisify(execFile)(process.execPath, ['node_modules/expo/bin/cli', 'prebuild', '--no-install'], {
    cwd: folder,
    env,
  });
  await checkLocalModule(folder);

  checkAndroidManifest(edition, readFileSync(`${folder}/android/app/src/main/AndroidManifest.xml`, 'utf8'));

  const { name, id, scheme } = identities[edition];
  const runtimeVersion = `${version}-${edition.toLowerCase()}`;
  const buildNumber = `${version.replace(/\.(\d+)/g, (_, field: string) => field.padStart(2, '0'))}07`;
  const expected = {
    'android/app/build.gradle': [`applicationId '${id}'`, `versionCode ${buildNumber}`],
    'android/app/src/main/AndroidManifest.xml': [
      `scheme="${scheme}"`,
      'usesCleartextTraffic="false"',
      'PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"',
      CERTIFICATE_TEXT,
    ],
    'android/app/src/main/java/**/MainActivity.kt': ['override fun onNewIntent'],
    'android/gradle.properties': ['org.gradle.jvmargs=-Xmx4g'],
    'android/app/src/main/res/values/strings.xml': [`>${name}<`, `>${runtimeVersion}<`],
    'ios/*.xcodeproj/project.pbxproj': [`PRODUCT_BUNDLE_IDENTIFIER = "${id}"`],
    'ios/*/Info.plist': [
      `>${name}<`,
      `>${scheme}<`,
      `>${buildNumber}<`,
      'NSHealthShareUsageDescription',
      '<key>ITSAppUsesNonExemptEncryption</key>\n    <false/>',
      '<key>UIRequiresFullScreen</key>\n    <true/>',
    ],
    'ios/*/Supporting/Expo.plist': [`>${runtimeVersion}<`, CERTIFICATE_TEXT],
    'ios/*/*.entitlements': ['com.apple.developer.healthkit', '>production<'],
  };
  for (const [pattern, texts] of Object.entries(expected)) {
    const content = read(folder, pattern);
    for (const text of texts) if (!content.includes(text)) fail(`${edition}: ${pattern} lacks ${text}`);
  }
  checkPermissionTexts(edition, folder);
  console.log(`${edition}: ${id}`);
}

rmSync(OUTPUT, { recursive: true, force: true });
Promise.all(EDITIONS.map(prebuild))
  // The projects link back to the sources, and the bundler and the test runners would follow them.
  .then(() => rmSync(OUTPUT, { recursive: true }))
  .catch((error: unknown) => fail(String(error)));
