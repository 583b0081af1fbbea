import { screen } from '@testing-library/react-native';
import { getCurrentRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import type { Edition } from '@/platform/settings/types';
import { GAPS, takeUndeclaredFields } from './answerGaps';
import { loggedErrors, takeConsoleOutput } from './errors';
import { FaultyLine } from './faults';
import { findRetry, textsInView } from './observations';
import { open, settle, startApp } from './runningApp';
import { standInForChat } from './standInForChat';
import { visitsIn } from './visits/all';
import type { RouteKey } from './visits/types';

/** Screens that still stumble over such answers. Mend one, and take it out. */
const KNOWN: Partial<Record<Edition, RouteKey[]>> = {};

standInForChat();

const findLabels = () =>
  screen.container
    .queryAll(({ props }) => Boolean(props.accessibilityLabel))
    .map(({ props }) => `${props.accessibilityLabel}`);

const visits = visitsIn(settings.APP_EDITION).filter(([key]) => !KNOWN[settings.APP_EDITION]?.includes(key));

test.each(visits)('%s opens with no more than its answers promise', async (key, visit) => {
  for (const [answers, fault] of Object.entries(GAPS)) {
    const line = new FaultyLine(fault, () => getCurrentRoute() === routes[key]);
    const app = await startApp({ user: visit.user, prepare: (server) => line.attach(server) });
    await open(app, key, visit);
    await settle();

    const holes = [...textsInView(), ...findLabels()].filter((text) => /\b(null|undefined|NaN)\b/.test(text));
    const logged = [...loggedErrors(), ...takeConsoleOutput().map((text) => text.slice(0, 300))];
    const problems = [...logged, ...holes, ...takeUndeclaredFields()];
    expect({ answers, problems, isFailed: findRetry() !== undefined }).toEqual({
      answers,
      problems: [],
      isFailed: false,
    });
    if (line.faultyCalls.length === 0) break;
  }
});
