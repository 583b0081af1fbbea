/*
 * Photographs the kit's basic controls on their gallery pages, in the editions listed for each.
 * Pages that need no handling share one builder; the last two press something first, to show a
 * toast or the picker's modal.
 */
import { tour, type TourStop } from '../support/tour';

/**
 * `page` serves as the stop's name, the gallery page and the shot's name. `section` is a test id
 * that may occur several times, hence the `first()`: waiting on several matches would throw.
 */
function galleryStop(page: string, section: string, editions: TourStop['editions']): TourStop {
  return {
    name: page,
    editions,
    open: { gallery: page },
    async visit({ app, shot }) {
      await app.id(section).first().waitFor();
      await shot(page);
    },
  };
}

tour('controls', [
  galleryStop('texts', 'Texts', ['PENDRIX']),
  galleryStop('images', 'CommonImage', ['PENDRIX']),
  galleryStop('choices', 'Checkbox', ['PENDRIX', 'MEROVA', 'TUSLAN', 'CORVENA_ORG']),
  galleryStop('pickers', 'picked', ['MEROVA']),
  galleryStop('timers', 'Race', ['HALVREN', 'TUSLAN']),
  {
    name: 'buttons and toast',
    editions: ['HALVREN', 'CORVENA_ORG'],
    open: { gallery: 'buttons' },
    async visit({ app, shot }) {
      await app.id('toastButton').click();
      await shot('buttons');
    },
  },
  {
    name: 'fields and picker modal',
    editions: ['MEROVA', 'CORVENA_ORG'],
    open: { gallery: 'fields' },
    async visit({ app, shot }) {
      await app.id('dateField').waitFor();
      await shot('fields');
      await app.id('dateField').click();
      await shot('picker-modal');
    },
  },
]);
