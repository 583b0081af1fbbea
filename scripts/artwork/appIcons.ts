// Renders each edition's app icon, Android adaptive icon and splash picture from its mark and palette.
import { mkdirSync, readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { palettes } from '@/editions/palettes';
import { type Edition, EDITIONS } from '@/platform/settings/types';
import { findChromium } from '../chromium';

const SIZE = 1024;

/** The colours of each edition's mark that change on its accent. */
const COLORS_ON_ACCENT: Record<Edition, Record<string, string>> = {
  PENDRIX: { '#12305A': '#fff', '#1FC48B': '#3DDCA4' },
  KESTRANE: { '#1D47C0': '#fff', '#2DB8F2': '#5CD3FF' },
  HALVREN: { '#5433B8': '#fff', '#FFB81F': '#FFD23F' },
  MEROVA: { '#0C76B8': '#0C5A94' },
  TUSLAN: { '#C8420F': '#fff', '#FF9F43': '#FFC98F' },
  CORVENA_ORG: { '#F5A800': '#fff' },
  SORVIK_LIFE: { '#35751F': '#fff', '#8CC63F': '#B5E35C' },
};

// Android crops an adaptive icon to its middle two thirds, and the splash picture to a circle.
const PICTURES = [
  { name: 'icon', markShare: 60, hasGround: true },
  { name: 'adaptive-icon', markShare: 42, hasGround: false },
  { name: 'splash', markShare: 60, hasGround: false },
];

function markOnAccent(edition: Edition): string {
  const mark = readFileSync(`src/resources/pictures/brands/${edition.toLowerCase()}/mark.svg`, 'utf8');
  return mark.replaceAll(/#[\dA-F]{6}/gi, (color) => COLORS_ON_ACCENT[edition][color] ?? color);
}

export async function writeAppIcons() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
  for (const edition of EDITIONS) {
    const slug = edition.toLowerCase();
    const { accent } = palettes[edition];
    const mark = Buffer.from(markOnAccent(edition)).toString('base64');
    mkdirSync(`assets/editions/${slug}`, { recursive: true });
    for (const { name, markShare, hasGround } of PICTURES) {
      await page.setContent(`
        <body style="margin: 0; height: 100vh; display: grid; place-items: center; background: ${hasGround ? accent : 'none'}">
          <img src="data:image/svg+xml;base64,${mark}" style="width: ${markShare}%">
        </body>`);
      await page.screenshot({ path: `assets/editions/${slug}/${name}.png`, omitBackground: !hasGround });
    }
  }
  await browser.close();
}
