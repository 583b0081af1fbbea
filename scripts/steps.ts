import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { EXPO_ENVIRONMENT } from './shell';

/** Commands by the name under which they are reported. */
type Steps = Record<string, string>;

type Print = (text: string | Buffer) => void;

/** Runs the steps in turn, and rejects at the first that fails. `print` takes their output in place of the terminal. */
export async function runSteps(steps: Steps, print?: Print): Promise<void> {
  const say: Print = print ?? ((text) => process.stdout.write(text));
  const env = { ...process.env, ...EXPO_ENVIRONMENT };

  for (const [name, command] of Object.entries(steps)) {
    const start = Date.now();
    say(`\n▸ ${name}\n`);
    const child = spawn(command, { stdio: print ? 'pipe' : 'inherit', shell: true, env });
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', say);
    const [status] = await once(child, 'close');
    if (status !== 0) throw new Error(`Failed: ${command}`);
    say(`✓ ${name} (${Math.round((Date.now() - start) / 1000)} s)\n`);
  }
}

/** Runs two lists of steps at once, and waits for both. The output of the second follows that of the first. */
export async function runSideBySide(first: Steps, second: Steps): Promise<void> {
  const held: (string | Buffer)[] = [];
  const outcomes = await Promise.allSettled([runSteps(first), runSteps(second, (text) => held.push(text))]);
  for (const text of held) process.stdout.write(text);
  for (const outcome of outcomes) if (outcome.status === 'rejected') throw outcome.reason;
}
