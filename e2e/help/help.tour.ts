/*
 * Takes the pictures of the help screens: the answers with the contact modal, the question about
 * watches, and the same screens with the 'plates' content. The first visit is driven by a table
 * that says which answers to open before which shot. The contact modal is reached through the last
 * link on the page, so the order in which answers are opened matters.
 */
import type { Edition } from '@/platform/settings/types';
import type { App } from '../support/App';
import { openFromDrawer } from '../support/drawer';
import { tour } from '../support/tour';

/** The answers that each shot shows open; the last shot's last answer leads to the contact modal. */
const SHOTS: Partial<Record<Edition, string[][]>> = {
  HALVREN: [['answer02', 'answer04'], ['answer07'], ['halvrenBranches', 'answer22']],
  TUSLAN: [
    ['answer02', 'answer05'],
    ['answer21', 'answer22'],
  ],
  MEROVA: [
    ['answer2', 'answer4', 'answer5'],
    ['answer13', 'answer20'],
  ],
  CORVENA_ORG: [['corvenaAnswer0'], ['corvenaAnswer9', 'corvenaAnswer11']],
};

async function openHelp(app: App) {
  await openFromDrawer(app, 'questions');
}

/**
 * An answer `x` is opened by the element `question-x`. The scroll comes after the click, so that
 * the picture shows the answer opened last.
 */
async function openAnswer(app: App, answer: string) {
  await app.id(`question-${answer}`).click();
  await app.id(answer).scrollIntoViewIfNeeded();
}

tour('help', [
  {
    name: 'questions and the contact modal',
    editions: ['HALVREN', 'TUSLAN', 'MEROVA', 'CORVENA_ORG'],
    onSmallPhone: ['HALVREN'],
    async visit({ app, edition, shot }) {
      await openHelp(app);
      // Nothing closes an answer between two shots. HALVREN gives three pictures, answers-1 to
      // answers-3, the last one taken after halvrenBranches and answer22; an edition that the
      // table lacks would give none.
      for (const [index, answers] of (SHOTS[edition] ?? []).entries()) {
        for (const answer of answers) await openAnswer(app, answer);
        await shot(`answers-${index + 1}`);
      }
      // The link is found by its place, not by an id: another link further down the page would be
      // pressed instead.
      await app.page.getByRole('link').last().click();
      await app.id('contactModal').waitFor();
      await shot('contact');
      if (edition !== 'MEROVA') return;

      // Back takes the contact modal away before the jump, so that it does not cover the next
      // picture.
      await app.phone.pressBack();
      await app.goTo('HELP_MEROVA_DREMWELL');
      await app.id('question-dremwellJoin').click();
      await shot('dremwell');
    },
  },
  {
    name: 'the question about watches',
    editions: ['KESTRANE'],
    languages: ['he'],
    async visit({ app, shot }) {
      await openHelp(app);
      await openAnswer(app, 'noStepsCount');
      await shot('watch-steps');
    },
  },
  {
    name: 'the operator’s pictures',
    editions: ['HALVREN', 'TUSLAN', 'MEROVA'],
    languages: ['en'],
    open: { content: 'plates' },
    async visit({ app, edition, shot }) {
      if (edition === 'MEROVA') {
        // This branch goes to its screen by route and not through the drawer, so it waits for the
        // tab bar as the sign that the app is up.
        await app.id('tabBar').waitFor();
        await app.goTo('HELP_MEROVA_DREMWELL');
        await app.id('question-dremwellJoin').click();
        return shot('plates-dremwell');
      }
      await openHelp(app);
      await openAnswer(app, 'answer02');
      await shot('plates-answers');
      await openAnswer(app, 'answer22');
      await app.page.getByRole('link').last().click();
      await app.id('contactModal').waitFor();
      await shot('plates-contact');
    },
  },
]);
