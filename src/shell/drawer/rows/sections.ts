import { byEdition } from '@/editions/byEdition';
import { corvenaOrgRows } from './corvenaOrg';
import { genericRows } from './generic';
import { merovaRows } from './merova';
import { tuslanRows } from './tuslan';

/** Every row of this edition's drawer, shown or not, in its groups. */
export const getDrawerSections = () =>
  byEdition({ default: genericRows, MEROVA: merovaRows, TUSLAN: tuslanRows, CORVENA_ORG: corvenaOrgRows });
