import path from 'node:path';
import { PRODUCTION_ENVIRONMENT, run, WORKERS } from '../../scripts/shell';

export type Subject = 'app' | 'floor';
type Target = 'web' | 'phones';

const PROJECTS: Record<Subject, string> = { app: '.', floor: 'bench/floor' };
const PLATFORMS: Record<Target, string> = { web: '--platform web', phones: '--platform android --platform ios' };

export const folderOf = (subject: Subject, target: Target) => `build/bench/${subject}-${target}`;

/** Exports the app and the floor as a release would: minified for the browser, as Hermes bytecode for the phones. */
export function build(target: Target): void {
  for (const subject of ['app', 'floor'] as const) {
    const output = path.resolve(folderOf(subject, target));
    run(
      `mkdir -p "${output}" && cd ${PROJECTS[subject]} && expo export ${PLATFORMS[target]} --output-dir "${output}" --max-workers ${WORKERS} > "${output}.log"`,
      PRODUCTION_ENVIRONMENT,
    );
  }
}
