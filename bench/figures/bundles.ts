import { globSync, statSync } from 'node:fs';
import type { Figure } from '../figure';
import { build, folderOf, type Subject } from '../lab/builds';

const LIMIT_MB = 12;

function megabytesOf(subject: Subject, platform: string): number {
  const [bundle] = globSync(`${folderOf(subject, 'phones')}/_expo/static/js/${platform}/*.hbc`);
  if (!bundle) throw new Error(`The ${subject} has no ${platform} bundle.`);
  return statSync(bundle).size / 1e6;
}

export const bundles: Figure = async () => {
  await build('phones');
  return ['android', 'ios'].map((platform) => {
    const app = megabytesOf('app', platform);
    return {
      name: `Hermes bundle, ${platform}`,
      app: `${app.toFixed(1)} MB`,
      floor: `${megabytesOf('floor', platform).toFixed(1)} MB`,
      result: '',
      target: `at most ${LIMIT_MB} MB`,
      isMet: app <= LIMIT_MB,
    };
  });
};
