import { mkdirSync } from 'node:fs';
import { run, WORKERS } from './shell';

mkdirSync('build', { recursive: true });

// One build serves all seven editions. It is for development, so it stays readable.
run(`expo export --platform web --output-dir build/web --no-minify --max-workers ${WORKERS} > build/web.log`, {
  ENVIRONMENT_TYPE: 'development',
});
