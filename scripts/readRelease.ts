import { existsSync } from 'node:fs';
import type { Settings } from '../src/platform/settings/types';

interface Release {
  /** The stores take a build only when its number is above that of every build before it. */
  buildNumber: number;
  /** A script update reaches the builds that carry the same text. */
  runtimeVersion: string;
  /** The certificate that script updates must be signed for. */
  certificate: string | undefined;
}

const HIGHEST_FIELD = 99;

function readBuildNumber(version: string, build: string): number {
  const fields = [...version.split('.'), build].map(Number);
  if (
    fields.length !== 4 ||
    !fields.every((field) => Number.isInteger(field) && field >= 0 && field <= HIGHEST_FIELD)
  ) {
    throw new Error(
      `BUILD_OF_VERSION must be a number up to ${HIGHEST_FIELD}, not "${build}", and the version like 2.1.0.`,
    );
  }
  return fields.reduce((number, field) => number * (HIGHEST_FIELD + 1) + field, 0);
}

/** What only the stores and the update server need to know of a build. Throws one line that names what is wrong. */
export function readRelease(
  environment: Record<string, string | undefined>,
  { APP_EDITION, ENVIRONMENT_TYPE, UPDATES_URL, IS_DISABLE_CODEPUSH }: Settings,
  version: string,
): Release {
  const certificate = environment.UPDATES_CERTIFICATE || undefined;
  const hasUpdates = Boolean(UPDATES_URL) && !IS_DISABLE_CODEPUSH;
  if (hasUpdates && !certificate && ENVIRONMENT_TYPE !== 'development') {
    throw new Error('UPDATES_CERTIFICATE is missing: with UPDATES_URL, a build takes only signed updates.');
  }
  if (certificate && !existsSync(certificate)) throw new Error(`UPDATES_CERTIFICATE names no file: "${certificate}".`);
  return {
    buildNumber: readBuildNumber(version, environment.BUILD_OF_VERSION || '1'),
    runtimeVersion: `${version}-${APP_EDITION.toLowerCase()}`,
    certificate,
  };
}
