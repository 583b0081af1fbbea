/*
 * Checks the popover's place and arrow for a high and a low anchor.
 */
import { placePopover } from './placePopover';

const WINDOW = { width: 360, height: 640 };

test('a popover hangs under a high anchor, inside the window, with its arrow clear of the corner', () => {
  // Centred on 20, the box would start at -80, so it is held at 12; the arrow would then be at 8
  // and is held at 32.
  expect(placePopover({ start: 0, top: 20, width: 40, height: 40 }, WINDOW, { width: 200 })).toEqual({
    isBelow: true,
    arrowCenter: 32,
    box: { start: 12, width: 200, top: 60, maxHeight: 568 },
  });
});

test('a popover stands over a low anchor, and follows the given side, arrow and offset', () => {
  const layout = { width: 300, align: 'end', arrowPosition: -0.5, verticalOffset: 15 } as const;
  // The end side gives a start of 360 - 12 - 300 = 48, and the arrow stands at a quarter of 300.
  expect(placePopover({ start: 0, top: 500, width: 360, height: 60 }, WINDOW, layout)).toEqual({
    isBelow: false,
    arrowCenter: 75,
    box: { start: 48, width: 300, bottom: 125, maxHeight: 503 },
  });
});
