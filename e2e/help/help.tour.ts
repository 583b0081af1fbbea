import type { Edition } from '@/platform/settings/types';
import { openDrawer } from '../support/drawer';
import { tour } from '../support/tour';

/** The answers that each shot shows open; the last shot's last answer leads to the contact modal. */
const SHOTS: Partial<Record<Edition, string[][]>> = {
  HALVREN: [['answer02', 'answer04'], ['answer07'], ['halvrenBranches', 'answer22']],
  TUSLAN: [
    ['answer02', 'answer05'],
    ['answer21', 'answer22'],
  ],
  MEROVA: [['answer2', 'answer4', 'answer5'], ['answer13'], ['answer20']],
  CORVENA_ORG: [['corvenaAnswer0'], ['corvenaAnswer9', 'corvenaAnswer11']],
};

tour('help', [
  {
    name: 'questions and the contact modal',
    editions: ['HALVREN', 'TUSLAN', 'MEROVA', 'CORVENA_ORG'],
    async visit({ app, edition, shot }) {
      await openDrawer(app);
      await app.id('drawer-questions').click();
      for (const [index, answers] of (SHOTS[edition] ?? []).entries()) {
        for (const answer of answers) {
          await app.id(`question-${answer}`).click();
          await app.id(answer).scrollIntoViewIfNeeded();
        }
        await shot(`answers-${index + 1}`);
      }
      await app.page.getByRole('link').last().click();
      await app.id('contactModal').waitFor();
      await shot('contact');
      if (edition !== 'MEROVA') return;

      await app.phone.pressBack();
      await app.goTo('HELP_MEROVA_DREMWELL');
      await app.id('question-dremwellJoin').click();
      await shot('dremwell');
    },
  },
]);
