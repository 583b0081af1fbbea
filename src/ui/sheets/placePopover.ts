import { clamp } from '@/core/math';

export interface Box {
  /** From the window's start edge. */
  start: number;
  top: number;
  width: number;
  height: number;
}

export interface PopoverLayout {
  width: number;
  /** Towards which side of the window it is pushed; centred on the anchor unless given. */
  align?: 'start' | 'end';
  /** From -1 (the start corner) to 1 (the end corner); at the anchor's centre unless given. */
  arrowPosition?: number;
  /** Moves it this far over its anchor. */
  verticalOffset?: number;
}

const WINDOW_MARGIN = 12;
const CORNER_CLEARANCE = 32;

/** Where a popover goes: on the roomier side of its anchor, inside the window, its arrow clear of the corners. */
export function placePopover(anchor: Box, frame: Pick<Box, 'width' | 'height'>, layout: PopoverLayout) {
  const { align, arrowPosition, verticalOffset = 0 } = layout;
  const width = Math.min(layout.width, frame.width - 2 * WINDOW_MARGIN);
  const anchorCenter = anchor.start + anchor.width / 2;
  const wantedStart = align ? { start: 0, end: frame.width }[align] : anchorCenter - width / 2;
  const start = clamp(wantedStart, WINDOW_MARGIN, frame.width - WINDOW_MARGIN - width);
  const wantedArrow = arrowPosition === undefined ? anchorCenter - start : ((arrowPosition + 1) / 2) * width;

  const anchorBottom = anchor.top + anchor.height;
  const isBelow = frame.height - anchorBottom >= anchor.top;
  const edge = (isBelow ? anchorBottom : frame.height - anchor.top) - verticalOffset;

  return {
    isBelow,
    arrowCenter: clamp(wantedArrow, CORNER_CLEARANCE, width - CORNER_CLEARANCE),
    box: {
      start,
      width,
      maxHeight: frame.height - edge - WINDOW_MARGIN,
      ...(isBelow ? { top: edge } : { bottom: edge }),
    },
  };
}
