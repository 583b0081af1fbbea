import type { OnOpenModalParams } from '@/features/home/campaigns/contract';
import type { Backend } from '@devserver/api/Backend';
import { pictureUrl } from '@devserver/content/pictures';
import type { App } from '../support/App';

export const posterOf = ({ world }: Backend) => ({
  uri: pictureUrl(world, { of: ['beach-with-umbrella', 'tropical-drink', 'sun'], tone: 'sky', ratio: 0.5 }),
});

export const onOpenModalOf = (server: Backend, fields: OnOpenModalParams): OnOpenModalParams => ({
  isShowOnOpenModal: true,
  reference: 'summer',
  source: posterOf(server),
  ...fields,
});

/** The next deposit is the seventh since the last popup, and the answers in `stored` are already given. */
export const afterSixDeposits = (stored?: object) => ({ stored: { modalPopupDepositsCount: 6, ...stored } });

/** Deposits on the generic home, and closes the result. */
export async function deposit(app: App): Promise<void> {
  await app.sent('getDataOnAppResume');
  await app.page.getByTestId(/^(CoinButton|halvrenDepositBtn)$/).click();
  await app.id('StepsConvertedOkBtn').click();
}

/** Scrolls the home to this part of it. Carousels are drawn only as they come near. */
export async function scrollTo(app: App, testId: string): Promise<void> {
  const section = app.page.getByTestId(testId);
  while ((await section.count()) === 0) {
    await app.page.getByTestId('homeCarousels').evaluate((stack) => stack.scrollIntoView({ block: 'end' }));
    await app.page.waitForTimeout(100);
  }
  await section.evaluate((found) => found.scrollIntoView());
}
