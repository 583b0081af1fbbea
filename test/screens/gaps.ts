/*
 * Opens the screens of an edition while the server's answers lack what is optional or send numbers
 * as text, and looks for what then shows or breaks. The first test starts a fresh app for each
 * kind of gap and spoils the calls made once the screen is reached. The second keeps one app,
 * blanks optional texts and numbers from the first call on, and reads the sentences that were
 * filled in rather than the screen.
 */
import { act, screen } from '@testing-library/react-native';
import * as placeholders from '@/core/i18n/placeholders';
import { getCurrentRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import type { Edition } from '@/platform/settings/types';
import { GAPS, takeUndeclaredFields, withoutOptionalTexts } from './answerGaps';
import { loggedErrors, takeConsoleOutput } from './errors';
import { FaultyLine } from './faults';
import { findRetry, textsInView } from './observations';
import { open, settle, startApp } from './runningApp';
import { standInForChat } from './standInForChat';
import { visitsIn } from './visits/all';
import type { RouteKey } from './visits/types';

/** Screens that still stumble over such answers. Mend one, and take it out. */
const KNOWN: Partial<Record<Edition, RouteKey[]>> = {};

/** Here "---" is meant: it stands for a figure that is not known yet. */
const UNKNOWN_FIGURES = ['of --- steps', 'of --- minutes of intense activity', 'Week --- of ---', '---% completed'];

/** Only Pendrix has members without an organisation. They come by the screens that are visited in these editions. */
const LIKE_PENDRIX: Edition[] = ['PENDRIX', 'KESTRANE', 'HALVREN', 'SORVIK_LIFE'];

/** Popups that tell of what came with the home. */
const POPUPS = [
  'isModalConfirmPassInfoVisible',
  'modalWeeklyBonusIsVisible',
  'modalNoPeriodForFitCreditIsVisible',
  'isPostRaceCouponModalVisible',
] as const;

standInForChat();

/**
 * Labels are read aloud but not drawn, so `textsInView` would miss a hole in them.
 */
const findLabels = () =>
  screen.container
    .queryAll(({ props }) => Boolean(props.accessibilityLabel))
    .map(({ props }) => `${props.accessibilityLabel}`);

/**
 * Worked out as the module loads, so the edition must be set before that, as `runInEdition` does.
 */
const visits = visitsIn(settings.APP_EDITION).filter(([key]) => !KNOWN[settings.APP_EDITION]?.includes(key));

test.each(visits)('%s opens with no more than its answers promise', async (key, visit) => {
  for (const [answers, fault] of Object.entries(GAPS)) {
    // Calls made on the way to the screen get sound answers; from the first one made there, the
    // line stays faulty.
    const line = new FaultyLine(fault, () => getCurrentRoute() === routes[key]);
    const app = await startApp({ user: visit.user, prepare: (server) => line.attach(server) });
    await open(app, key, visit);
    await settle();

    // Whole words only: "undefined km" is a hole, "nullified" is not.
    const holes = [...textsInView(), ...findLabels()].filter((text) => /\b(null|undefined|NaN)\b/.test(text));
    const logged = [...loggedErrors(), ...takeConsoleOutput().map((text) => text.slice(0, 300))];
    // Taking the console output and the undeclared fields also empties them, so the next round
    // starts without these.
    const problems = [...logged, ...holes, ...takeUndeclaredFields()];
    // `answers` stands on both sides only so that a failure names the kind of gap.
    expect({ answers, problems, isFailed: findRetry() !== undefined }).toEqual({
      answers,
      problems: [],
      isFailed: false,
    });
    // No call met the fault, so another kind of gap would change nothing either.
    if (line.faultyCalls.length === 0) break;
  }
});

test('no sentence has a hole where a name or a figure is missing', async () => {
  // Watches from before the start, so that the sentences of the first screens count too.
  const written = jest.spyOn(placeholders, 'fillPlaceholders');
  const line = new FaultyLine(withoutOptionalTexts, () => true);
  const app = await startApp({ prepare: (server) => line.attach(server) });
  const { storeHome } = app.rootStore.screens;
  for (const popup of POPUPS) {
    await act(async () => storeHome.showPopup(popup));
    await act(async () => storeHome.hidePopup(popup));
  }
  const editions = settings.APP_EDITION === 'PENDRIX' ? LIKE_PENDRIX : [settings.APP_EDITION];
  // The map keeps one visit for each screen, the last edition's where several share it. Visits
  // that need another user are left out, as this app started with the default one.
  for (const [key, visit] of new Map(editions.flatMap(visitsIn))) if (!visit.user) await open(app, key, visit);

  const sentences = new Set(written.mock.results.map(({ value }) => `${value}`));
  // Something must stand beside the dashes: "Hello ---" is a hole, while "---" alone passes as a
  // figure.
  const holes = [...sentences].filter((text) => /.---|---./.test(text) && !UNKNOWN_FIGURES.includes(text));
  expect(holes).toEqual([]);
});
