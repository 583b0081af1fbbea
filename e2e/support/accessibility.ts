import type { Page } from '@playwright/test';
import axe from 'axe-core';

const RULES = [
  'aria-command-name',
  'aria-input-field-name',
  'aria-roles',
  'aria-tab-name',
  'aria-toggle-field-name',
  'button-name',
  // Finds what takes the focus without a control's role. A named group, such as a pager, may do so.
  'focus-order-semantics',
  'frame-title',
  'label',
  'link-name',
];

/** The controls on screen that a screen reader could not announce, for want of a name or a role. */
export async function findUnspokenControls(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(axe.source);

  return page.evaluate(async (rules) => {
    const { axe: checker } = globalThis as unknown as { axe: typeof axe };
    const isNamedGroup = (element?: Element) => element?.matches('[role=group][aria-label]');
    const options = { runOnly: rules, resultTypes: ['violations' as const], iframes: false, selectors: false };
    const { violations } = await checker.run(document, { ...options, elementRef: true });
    return violations.flatMap(({ id, nodes }) =>
      nodes
        .filter(({ element }) => !isNamedGroup(element))
        .map(({ element }) => {
          const place = element?.closest('[data-testid]')?.getAttribute('data-testid');
          return `${id}: "${element?.textContent.slice(0, 40)}" in ${place ?? element?.outerHTML.slice(0, 300)}`;
        }),
    );
  }, RULES);
}
