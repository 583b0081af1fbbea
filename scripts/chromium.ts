import { existsSync } from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

const BASICS = ['--mute-audio', '--disable-gpu', '--disable-gpu-compositing', '--disable-software-rasterizer'];

// Even headless, each new window would build its address bar as a web page, which costs as much as starting the app.
const WINDOW_FEATURES =
  'WebUIOmniboxPopup,WebUIOmniboxAimPopup,PreloadTopChromeWebUI,InitialWebUI,WebUIReloadButton,SpareRendererForSitePerProcess';

export const CHROMIUM_ARGUMENTS = [...BASICS, `--disable-features=${WINDOW_FEATURES}`];

const TEST_ENGINE_FLAGS = [
  // A test is over before optimised code has paid for its compiling.
  '--no-maglev --no-turbofan',
  // The compiled app serves the worker's next test too, so it must survive the collection between the two.
  '--no-flush-bytecode --expose-gc',
  '--single-threaded-gc --min-semi-space-size=32',
];

/** For many browsers on few cores: they spare the processor, where Chromium's defaults spend it to answer sooner. */
export const TEST_CHROMIUM_ARGUMENTS = [
  ...BASICS,
  '--in-process-gpu',
  '--enable-features=NetworkServiceInProcess2',
  // A streamed script is parsed again although it is compiled already; a frame that is kept makes a load cheaper.
  `--disable-features=${WINDOW_FEATURES},ScriptStreaming,BackgroundResourceFetch,RenderDocument,PaintHolding`,
  `--js-flags=${TEST_ENGINE_FLAGS.join(' ')}`,
];

/** The browser named by `CHROMIUM_PATH`, else one on the PATH, else Playwright's own. */
export function findChromium(): string | undefined {
  const folders: string[] = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  const candidates = process.env.CHROMIUM_PATH ? [process.env.CHROMIUM_PATH] : [...onPath, chromium.executablePath()];
  return candidates.find((file) => existsSync(file));
}
