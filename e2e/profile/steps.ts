import type { App } from '../support/App';

/** Opens a row's single-field editor and types into it. */
export async function typeInRow(app: App, row: string, text: string): Promise<void> {
  await app.id(row).click();
  await app.retype('personalDetailsInput', text);
}

export async function editRow(app: App, row: string, text: string): Promise<void> {
  await typeInRow(app, row, text);
  await app.id('personalDetailsSaveBtn').click();
}
