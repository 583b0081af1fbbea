/*
 * Names the folder of each export and fills those folders by running `expo export` on the two
 * projects, one after the other. `Lab` finds the web exports through the same `folderOf`, so they
 * must be complete before a trial starts.
 */
import { execFile } from 'node:child_process';
import path from 'node:path';
import { promisify } from 'node:util';
import { EXPO_ENVIRONMENT, PRODUCTION_ENVIRONMENT, WORKERS } from '../../scripts/shell';

export type Subject = 'app' | 'floor';
type Target = 'web' | 'phones';

const PROJECTS: Record<Subject, string> = { app: '.', floor: 'bench/floor' };
const PLATFORMS: Record<Target, string[]> = { web: ['web'], phones: ['android', 'ios'] };

export const folderOf = (subject: Subject, target: Target) => `build/bench/${subject}-${target}`;

/** Exports the app and the floor as a release would: minified for the browser, as Hermes bytecode for the phones. */
export async function build(target: Target): Promise<void> {
  const env = { ...process.env, ...EXPO_ENVIRONMENT, ...PRODUCTION_ENVIRONMENT };
  const platforms = PLATFORMS[target].flatMap((platform) => ['--platform', platform]);
  for (const subject of ['app', 'floor'] as const) {
    // The output folder is made absolute because the command runs in the project's own folder: a
    // relative path would put the floor's export inside `bench/floor`.
    const options = ['--output-dir', path.resolve(folderOf(subject, target)), '--max-workers', String(WORKERS)];
    await promisify(execFile)('expo', ['export', ...platforms, ...options], { cwd: PROJECTS[subject], env });
  }
}
