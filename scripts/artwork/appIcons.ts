// Renders each edition's app icon, Android adaptive icon and splash picture from its mark and palette.
import { mkdirSync, readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { palettes } from '@/editions/palettes';
import { findChromium } from '../chromium';

const SIZE = 1024;

// Android crops an adaptive icon to its middle two thirds, and the splash picture to a circle.
const PICTURES = [
  { name: 'icon', markShare: 60, hasGround: true },
  { name: 'adaptive-icon', markShare: 42, hasGround: false },
  { name: 'splash', markShare: 60, hasGround: false },
];

export async function writeAppIcons() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
  for (const [edition, { accent }] of Object.entries(palettes)) {
    const slug = edition.toLowerCase();
    const mark = readFileSync(`src/resources/pictures/brands/${slug}/mark-on-accent.svg`, 'base64');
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
