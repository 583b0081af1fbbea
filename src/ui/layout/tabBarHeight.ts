import { byEdition } from '@/editions/byEdition';

/** Without the phone's own strip below it. */
export const TAB_BAR_HEIGHT = byEdition({ default: 56, CORVENA_ORG: 65 });
