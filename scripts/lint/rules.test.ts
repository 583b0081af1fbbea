/*
 * Checks the project's lint rules by running the real linter over small sources whose outcome is
 * known. A table pairs each path with its code and the rule that must refuse it. The test writes
 * these files into a temporary project beside copies of the lint config and rules, lints that
 * project, and compares the findings with the table. The copies are read by relative paths, so it
 * must start in the repository's root.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

/**
 * With undefined, a file must pass without a finding. The path matters as much as the code: the
 * same `storeMyCoupons` line is refused under `steps` and accepted under `profile`.
 */
const FILES = {
  'src/core/upward.ts': ["export { a } from '@/ui/a';", 'project(layers)'],
  'src/core/types.ts': ["export type { A } from '@/ui/a';", undefined],
  'src/features/groups/home.ts': ["export const home = () => require('../home/Home');", 'project(layers)'],
  'src/features/coupons/level.ts': ["export { a } from '@/features/profile/a';", 'project(layers)'],
  'src/features/coupons/down.ts': ["export { a } from '@/features/steps/a';", undefined],
  'src/features/newcomer/a.ts': ["export { a } from '@/features/steps/a';", 'project(layers)'],
  'src/shell/RootStore.ts': [readFileSync('src/shell/RootStore.ts', 'utf8'), undefined],
  'src/features/steps/stores.ts': ['export const f = (screens) => screens.storeMyCoupons;', 'project(root-stores)'],
  'src/features/profile/stores.ts': ['export const f = (screens) => screens.storeMyCoupons;', undefined],
  'src/core/engine.ts': ['export const sort = (list) => list.toSorted();', 'project(phone-engine)'],
  'src/core/intl.ts': ['export const rules = new Intl.PluralRules();', 'project(phone-engine)'],
  'src/platform/device/index.ts': ['export const id = () => crypto.randomUUID();', undefined],
  'src/ui/device.ts': ["export { Pedometer } from 'expo-sensors';", 'project(layers)'],
  'src/ui/sides.ts': ['export const row = { paddingLeft: 4 };', 'project(logical-sides)'],
  'src/ui/place.ts': ['export const corner = { top: 0, left: 4 };', 'project(logical-sides)'],
  'src/ui/align.ts': ["export const text = { textAlign: 'right' };", 'project(logical-sides)'],
  'src/ui/ids.ts': ['export const isMine = (a: Item, user_id: number) => a?.userId === user_id;', 'project(same-id)'],
  'src/ui/constants.ts': ['export const isOwn = (a: Item) => a.userId === OWN_ID && a.id !== undefined;', undefined],
  'src/ui/a.ts': ["import { b } from './b';\nexport const a = () => b;", 'import(no-cycle)'],
  'src/ui/b.ts': ["import { a } from './a';\nexport const b = () => a;", 'import(no-cycle)'],
} as const;

test('lint refuses imports against the layers and the ladder, physical sides, and built-ins that phones lack', () => {
  const project = mkdtempSync(path.join(tmpdir(), 'lint-'));
  cpSync('.oxlintrc.json', `${project}/.oxlintrc.json`);
  cpSync('scripts/lint/rules.mjs', `${project}/scripts/lint/rules.mjs`);
  for (const [file, [code]] of Object.entries(FILES)) {
    mkdirSync(path.dirname(`${project}/${file}`), { recursive: true });
    writeFileSync(`${project}/${file}`, code);
  }

  // The linter's path is resolved before the child moves into the temporary project, which has no
  // `node_modules`. Linting the relative `src` there makes the reported names match the table's
  // keys.
  const { stdout } = spawnSync(path.resolve('node_modules/.bin/oxlint'), ['--format', 'json', 'src'], { cwd: project });
  rmSync(project, { recursive: true });

  const diagnostics: { filename: string; code: string }[] = JSON.parse(String(stdout)).diagnostics;
  const expected = Object.entries(FILES).flatMap(([file, [, rule]]) => (rule ? `${file} ${rule}` : []));
  // Comparing whole sorted lists also fails on a second finding in one file, or on one in a file
  // that must pass.
  expect(diagnostics.map(({ filename, code }) => `${filename} ${code}`).sort()).toEqual(expected.sort());
});
