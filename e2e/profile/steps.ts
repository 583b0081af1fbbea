import type { App } from '../support/App';
import { openDrawer } from '../support/drawer';

export async function openFromDrawer(app: App, row: string): Promise<void> {
  await openDrawer(app);
  await app.id(`drawer-${row}`).click();
}

/** Opens a row's single-field editor and types into it. */
export async function typeInRow(app: App, row: string, text: string): Promise<void> {
  await app.id(row).click();
  await app.id('personalDetailsInput').fill(text);
}

export async function editRow(app: App, row: string, text: string): Promise<void> {
  await typeInRow(app, row, text);
  await app.id('personalDetailsSaveBtn').click();
}
