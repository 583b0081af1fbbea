import { observable } from 'mobx';

/** The modals, sheets and popovers in view, each of which `ui/overlay` enters here. */
export const openPopups = observable.set<object>([], { deep: false });
