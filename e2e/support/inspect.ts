/** Runs in the page: lists what no screen should show. */
export function findFlaws(): string[] {
  const flaws: string[] = [];

  // The last kind is a figure that nobody rounded. A date has more points.
  const strayText =
    /\b(undefined|null|NaN|Invalid DateTime)\b|\[object Object\]|\{\{[^{}]+\}\}|(?<![\d.])[\d,]+\.\d{3,}/.exec(
      document.body.innerText,
    );
  // Only the first match is reported. "3.1415" is caught, while in "17.06.2026" the lookbehind
  // keeps "06.2026" from matching.
  if (strayText) flaws.push(`"${strayText[0]}" is on screen`);

  for (const image of document.images) {
    // A picture still loading is not `complete` and is passed over, so call this once
    // `arePicturesLoaded` holds.
    if (image.src && image.complete && image.naturalWidth === 0) flaws.push(`Broken picture: ${image.src}`);
  }

  const scrollsSideways = (element: Element | null): boolean =>
    element !== null &&
    (/auto|scroll/.test(getComputedStyle(element).overflowX) || scrollsSideways(element.parentElement));

  for (const element of document.querySelectorAll('#root div[dir], #root input')) {
    const isText =
      element.children.length === 0 && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    if (!isText || element.closest('[aria-hidden="true"]')) continue;
    const { left, right } = element.getBoundingClientRect();
    // On a screen 360 wide, text from 300 to 380 is cut off and counts; text from 400 to 500 lies
    // wholly outside and does not. One pixel of overlap is tolerated.
    const crossesEdge = (left < -1 && right > 1) || (right > innerWidth + 1 && left < innerWidth - 1);
    if (crossesEdge && !scrollsSideways(element.parentElement))
      flaws.push(`"${element.textContent}" runs off the screen`);
  }
  return flaws;
}

/** Runs in the page. */
export function arePicturesLoaded(): boolean {
  const isOnScreen = (image: Element) => {
    const { top, bottom, left, right } = image.getBoundingClientRect();
    return bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
  };
  // Pictures off screen may load later and must not hold up the wait. A failed one is `complete`
  // too, and is left to `findFlaws`.
  return (
    document.fonts.status === 'loaded' && [...document.images].every((image) => image.complete || !isOnScreen(image))
  );
}
