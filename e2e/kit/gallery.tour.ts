import { tour } from '../support/tour';

// Only what no screen's tour shows: all palettes, pictures and animations side by side, and the kit's passing states.
const PAGES = {
  look: 'Palettes and logos',
  pictures: 'Picture tables',
  effects: 'Animations',
  lists: 'Skeletons',
  states: 'Failed list',
  buttons: 'toastButton',
};

tour('gallery', [
  {
    name: 'the look and the passing states',
    editions: ['PENDRIX'],
    open: { gallery: '' },
    async visit({ app, shot }) {
      for (const [page, content] of Object.entries(PAGES)) {
        await app.page.getByRole('link', { name: page, exact: true }).click();
        await app.id(content).waitFor();
        if (page === 'buttons') await app.id(content).click();
        await shot(page);
        await app.phone.pressBack();
      }
    },
  },
]);
