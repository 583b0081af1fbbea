// Where each home keeps the things that every member needs.
import type { Locator } from '@playwright/test';
import type { App } from '../support/App';

export interface Home {
  /** The steps that wait to be deposited. */
  steps(app: App): Locator;
  deposit(app: App): Promise<void>;
  balance(app: App): Locator;
  /** Shows the offers. */
  openStore(app: App): Promise<void>;
  /** Shows the member's coupons, and gives their list. */
  openMyCoupons(app: App): Promise<Locator>;
  /** From those coupons to the open drawer. */
  returnToMenu(app: App): Promise<void>;
}

async function tap(app: App, ...testIds: string[]) {
  for (const testId of testIds) await app.id(testId).click();
}

const openMenu = (app: App) =>
  app
    .id('home')
    .getByTestId(/hamburgerMenu/i)
    .click();

export const genericHome: Home = {
  steps: (app) => app.id('availableStepsRow'),
  deposit: (app) => tap(app, 'CoinButton', 'StepsConvertedOkBtn'),
  balance: (app) => app.id('totalCoinsMiniDashboardBtn'),
  openStore: (app) => tap(app, 'tabBar-FindCoupons'),
  async openMyCoupons(app) {
    await tap(app, 'tabBar-MyCoupons');
    return app.id('myCoupons');
  },
  async returnToMenu(app) {
    await tap(app, 'tabBar-Home');
    await openMenu(app);
  },
};

export const halvrenHome: Home = {
  ...genericHome,
  steps: (app) => app.id('halvrenDepositBtn'),
  deposit: (app) => tap(app, 'halvrenDepositBtn', 'StepsConvertedOkBtn'),
  balance: (app) => app.id('home').getByTestId('coinsTotal'),
};

export const tuslanHome: Home = {
  ...halvrenHome,
  steps: (app) => app.id('stepsConversion'),
  async deposit(app) {
    await tap(app, 'stepsConversion', 'StepsConvertedOkBtn');
    await app.id('couponStore').waitFor();
    await app.phone.pressBack();
  },
  openStore: (app) => tap(app, 'circle-benefits'),
  async openMyCoupons(app) {
    await tap(app, 'tabBar-MyCoupons');
    return app.id('myActiveCoupons');
  },
};

export const corvenaHome: Home = {
  ...halvrenHome,
  steps: (app) => app.id('corvenaStepsAvailableForConversion'),
  deposit: (app) => tap(app, 'corvenaDepositBtn'),
  async openMyCoupons(app) {
    await openMenu(app);
    await tap(app, 'drawer-myRewards');
    return app.id('myActiveCoupons');
  },
  // The drawer has waited open.
  returnToMenu: (app) => app.phone.pressBack(),
};
