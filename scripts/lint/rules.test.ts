import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const FILES = {
  'src/core/upward.ts': ["export { a } from '@/ui/a';", 'project(layers)'],
  'src/core/types.ts': ["export type { A } from '@/ui/a';", undefined],
  'src/features/groups/home.ts': ["export const home = () => require('../home/Home');", 'project(layers)'],
  'src/ui/device.ts': ["export { Pedometer } from 'expo-sensors';", 'project(layers)'],
  'src/ui/sides.ts': ['export const row = { paddingLeft: 4 };', 'project(logical-sides)'],
  'src/ui/a.ts': ["import { b } from './b';\nexport const a = () => b;", 'import(no-cycle)'],
  'src/ui/b.ts': ["import { a } from './a';\nexport const b = () => a;", 'import(no-cycle)'],
} as const;

test('lint refuses upward imports, cycles, device libraries outside the platform, and physical sides', () => {
  const project = mkdtempSync(path.join(tmpdir(), 'lint-'));
  cpSync('.oxlintrc.json', `${project}/.oxlintrc.json`);
  cpSync('scripts/lint/rules.mjs', `${project}/scripts/lint/rules.mjs`);
  for (const [file, [code]] of Object.entries(FILES)) {
    mkdirSync(path.dirname(`${project}/${file}`), { recursive: true });
    writeFileSync(`${project}/${file}`, code);
  }

  const { stdout } = spawnSync(path.resolve('node_modules/.bin/oxlint'), ['--format', 'json', 'src'], { cwd: project });
  rmSync(project, { recursive: true });

  const diagnostics: { filename: string; code: string }[] = JSON.parse(String(stdout)).diagnostics;
  const expected = Object.entries(FILES).flatMap(([file, [, rule]]) => (rule ? `${file} ${rule}` : []));
  expect(diagnostics.map(({ filename, code }) => `${filename} ${code}`).sort()).toEqual(expected.sort());
});
