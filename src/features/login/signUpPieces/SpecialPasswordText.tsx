import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { MEROVA_INPUT_GREY } from '@/editions/colors';
import { convertAppTypeToSegment } from '@/editions/segments';
import { TextSmallMerova } from '@/ui/text/texts';

/** Merova's rule for a new password, under its field; nothing in the other editions. */
export function SpecialPasswordText() {
  if (getAppType() !== appTypes.MEROVA) return null;
  return (
    <TextSmallMerova color={MEROVA_INPUT_GREY}>
      {t('register:merovaSpecialPasswordText', null, convertAppTypeToSegment())}
    </TextSmallMerova>
  );
}
