import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { getWhatsAppShareLink } from '@/core/links/buildLinks';
import { withAppLink } from '@/core/links/getAppLink';
import { openLink } from '@/core/links/openLink';
import { type Period, PERIOD_DAILY, PERIOD_MONTHLY, PERIOD_WEEKLY, type UserPosition } from './contract';
import { STRIP_ELEMENT_ALL_USERS_IN_PENDRIX, STRIP_ELEMENT_GROUP, type StripElement } from './stripElements';

interface Share {
  position: UserPosition;
  among: StripElement;
  period: Period;
  isCurrentPeriod: boolean;
  periodStart: string;
  periodEnd: string;
  segmentId: number | null;
}

const PERIOD_TEXTS = {
  [PERIOD_DAILY]: { current: 'services:whatsapp.text1', past: 'services:whatsapp.text2' },
  [PERIOD_WEEKLY]: { current: 'services:whatsapp.text3', past: 'services:whatsapp.text4' },
  [PERIOD_MONTHLY]: { current: 'services:whatsapp.text5', past: 'services:whatsapp.text6' },
} as const;

function getBodyKey({ type }: StripElement) {
  if (type === STRIP_ELEMENT_ALL_USERS_IN_PENDRIX) return 'services:whatsapp.body1';
  return type === STRIP_ELEMENT_GROUP ? 'services:whatsapp.body2' : 'services:whatsapp.body3';
}

export function whatsAppShareMyPosition({ position, among, period, isCurrentPeriod, segmentId, ...dates }: Share) {
  const parameters = {
    steps: formatSteps(position.steps),
    position: position.number,
    periodPart: t(PERIOD_TEXTS[period][isCurrentPeriod ? 'current' : 'past'], dates),
    groupName: among.text,
    segmentName: among.text,
  };
  return openLink(getWhatsAppShareLink(withAppLink(t(getBodyKey(among), parameters, segmentId))));
}
