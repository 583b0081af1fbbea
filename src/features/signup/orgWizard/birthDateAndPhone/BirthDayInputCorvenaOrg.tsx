import type { ComponentProps } from 'react';
import { getNow } from '@/core/format/dates';
import { getSegmentLocaleSelfService } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { DateField } from '@/ui/fields/DateField';

/** The wheels start near the middle of a working life. */
const TYPICAL_AGE = 35;

type Props = Pick<ComponentProps<typeof DateField>, 'value' | 'onChange' | 'errorText' | 'dateFormat' | 'variant'>;

/** A birth date, written as the organisation writes its dates. */
export function BirthDayInputCorvenaOrg({ dateFormat, ...field }: Props) {
  const today = getNow().startOf('day');
  return (
    <DateField
      {...field}
      label={t('PersonalDetailsCorvenaOrg:editInput.birthDate')}
      dateFormat={dateFormat ?? getSegmentLocaleSelfService()?.dateFormat}
      initialDate={today.minus({ years: TYPICAL_AGE }).startOf('year')}
      maximumDate={today}
      testID="birthDateInputCorvena"
    />
  );
}
