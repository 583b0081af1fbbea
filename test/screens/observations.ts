/*
 * Reads the rendered app as a user would meet it: what still loads, which buttons offer a retry or
 * a way back, and which texts show.
 */
import { isHiddenFromAccessibility, screen } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { t } from '@/core/i18n/t';

/** What is in view: not covered by a modal, another screen or another tab. */
function findInView(matches: (element: TestInstance) => boolean): TestInstance[] {
  // Asks about the parent, so a spinner that is itself hidden from accessibility still counts.
  return screen.container.queryAll(matches).filter((element) => !isHiddenFromAccessibility(element.parent));
}

/**
 * Climbs until an element has a `testID`; past the root it settles for "the screen".
 */
function nameOf(element: TestInstance | null): string {
  if (!element) return 'the screen';
  return element.props.testID ?? nameOf(element.parent);
}

/** The spinners, skeletons and busy buttons in view, each by the nearest `testID`. */
export function findSpinners(): string[] {
  // A progress bar that has a value, even 0, shows a figure and is not waiting.
  const isWaiting = ({ type, props }: TestInstance) =>
    type === 'ActivityIndicator' ||
    props.accessibilityState?.busy ||
    (props.role === 'progressbar' && props['aria-valuenow'] === undefined);
  return findInView(isWaiting).map(nameOf);
}

/**
 * The order of the names decides which button wins; disabled ones are passed over.
 */
const findButton = (...names: string[]) =>
  names.flatMap((name) => screen.queryAllByRole('button', { name, disabled: false })).at(0);

export const findRetry = () => findButton(t('displays:failed.retry'), t('startup:failed.button'));
export const findWayBack = () =>
  findButton(t('TopBar:BackIconAccessibility'), t('appAlert:close'), t('accessibility.modals.exit'));
export const hasTabBar = () => screen.queryAllByTestId(/^tabBar-/).length > 0;
export const textsInView = () =>
  screen.queryAllByText(/\S/).map(({ children }) => children.filter((child) => typeof child === 'string').join(''));
