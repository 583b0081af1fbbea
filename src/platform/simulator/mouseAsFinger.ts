const SLOP = 10;

function rowAround(target: EventTarget | null): Element | undefined {
  for (let node = target instanceof Element ? target : null; node; node = node.parentElement) {
    if (node.matches('input, textarea')) return undefined;
    if (node.scrollWidth > node.clientWidth && /auto|scroll/.test(getComputedStyle(node).overflowX)) return node;
  }
  return undefined;
}

/** Lets the mouse drag a row sideways as a finger does, and keeps such a drag from ending in a press. */
export function treatMouseAsFinger(): void {
  let press: { x: number; row: Element | undefined; scrollLeft: number } | undefined;
  let hasDragged = false;
  const early = { capture: true };

  document.addEventListener(
    'pointerdown',
    ({ pointerType, clientX, target }) => {
      const row = rowAround(target);
      press = pointerType === 'mouse' ? { x: clientX, row, scrollLeft: row?.scrollLeft ?? 0 } : undefined;
      hasDragged = false;
    },
    early,
  );
  document.addEventListener(
    'pointermove',
    ({ clientX, buttons }) => {
      if (!press || buttons === 0) return;
      hasDragged ||= Math.abs(clientX - press.x) > SLOP;
      if (!hasDragged || !press.row) return;
      press.row.scrollLeft = press.scrollLeft - (clientX - press.x);
      getSelection()?.removeAllRanges();
    },
    early,
  );
  document.addEventListener(
    'click',
    (event) => {
      // A click without a count comes from the keyboard.
      if (hasDragged && event.detail > 0) event.stopPropagation();
    },
    early,
  );
  document.addEventListener('dragstart', (event) => event.preventDefault());
}
