import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { convertAppTypeToSegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { TextSmall } from '@/ui/text/texts';

/** The rule for a new password, in the editions that print it under its field. */
export function SpecialPasswordText() {
  if (!byEdition({ default: false, MEROVA: true, TUSLAN: true, HALVREN: true })) return null;
  return (
    <TextSmall color={theme.textMuted}>
      {t('register:merovaSpecialPasswordText', null, convertAppTypeToSegment())}
    </TextSmall>
  );
}
