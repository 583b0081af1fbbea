import type { App } from './App';

/** Taps a cell of Corvena's features menu, whose names come from the server. */
export async function openFromMenu(app: App, names: { he: string; en: string }): Promise<void> {
  await app.id('tabBar-featuresMenu').click();
  await app.page
    .getByRole('dialog')
    .getByRole('button', { name: app.language === 'he' ? names.he : names.en, exact: true })
    .click();
}
