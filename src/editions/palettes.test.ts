import { TEXT_BLACK, TEXT_WHITE } from './colors';
import { contrastRatio, readableOn, withOpacity } from './contrast';
import { palettes } from './palettes';

test.each(Object.entries(palettes))('every text colour of %s reads on its grounds', (_edition, palette) => {
  const { text, textMuted, accentText, danger, success, surface, background, tint } = palette;
  const pairs = [
    ...[text, textMuted, accentText, danger, success].flatMap((ink) =>
      [surface, background, tint].map((ground) => ({ ink, ground })),
    ),
    ...[palette.accent, ...palette.gradient].map((ground) => ({ ink: palette.onAccent, ground })),
    { ink: text, ground: palette.highlight },
  ];
  expect(pairs.filter(({ ink, ground }) => contrastRatio(ink, ground) < 4.5)).toEqual([]);
});

test('contrast follows the WCAG formula', () => {
  expect(contrastRatio('#000', '#FFFFFF')).toBeCloseTo(21);
  expect(contrastRatio('#fff', '#777777')).toBeCloseTo(4.48);
});

test('colours from the server get readable text and an opacity', () => {
  expect(['#FFCE31', '#12305a'].map(readableOn)).toEqual([TEXT_BLACK, TEXT_WHITE]);
  expect(withOpacity('#f80', 0.5)).toBe('rgba(255, 136, 0, 0.5)');
  expect(withOpacity('green', 0.5)).toBe('green');
});
