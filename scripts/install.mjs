// Installs the packages when they are missing or out of date. Plain JavaScript: it runs before anything is installed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

const STAMP = 'node_modules/.installed';

const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== wanted) {
  console.log('Installing packages…');
  const command = existsSync('node_modules') ? 'npm install --no-save' : 'npm ci';
  const { status } = spawnSync(`${command} --include=dev --loglevel=error`, { stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
  rmSync(STAMP, { force: true });
  writeFileSync(STAMP, wanted);
}
