/*
 * Explains why the app wants health data and asks for it at the press of one button. The route's
 * params steer the visit: `isFromLogin` decides on focus whether the stack is cut down to this
 * screen, `isUnderage` picks the description, and `allowHealthData` receives them all to ask and
 * then restart the app or go back.
 */
import crescentMoon from 'fluentui-emoji/icons/flat/crescent-moon.svg';
import redHeart from 'fluentui-emoji/icons/flat/red-heart.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { t, type TextKey } from '@/core/i18n/t';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { byEdition } from '@/editions/byEdition';
import { verticalScale } from '@/editions/scale';
import { convertAppTypeToSegment, getIsInternational } from '@/editions/segments';
import type { Scene } from '@/editions/sets/types';
import { useOnFocus } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { isIos } from '@/platform/device';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { Illustration } from '@/ui/images/Illustration';
import { Body, Heading } from '@/ui/text/typography';
import { allowHealthData, holdStack } from './allowHealthData';
import { MerovaPage } from './MerovaPage';

const getPictures = () =>
  byEdition<Scene>({ default: [runningShoe, redHeart], MEROVA: [redHeart, runningShoe, crescentMoon] });

/**
 * A minor's text is chosen on iOS in MEROVA only; `undefined` counts as not underage. On Android
 * outside the international case the edition decides: MEROVA reads
 * `HomeMerova:permissions.popup.description.merova`, and the default is the `.corvena` text.
 */
function getDescriptionKey(isUnderage: boolean | undefined): TextKey {
  const key = 'HomeMerova:permissions.popup.description';
  // Must come before the next check, which gives iOS the plain key whatever the age.
  if (isIos() && isUnderage) return byEdition<TextKey>({ default: key, MEROVA: `${key}.underage` });
  if (isIos() || getIsInternational()) return key;
  return byEdition<TextKey>({
    default: `${key}.corvena`,
    MEROVA: `${key}.merova`,
  });
}

/** Asks for the health data that the app reads, after a login. */
export const ScreenAllowPermissions = observer(function ScreenAllowPermissions({
  params,
}: ScreenProps<'ALLOW_PERMISSIONS'>) {
  const allow = useOneAtATime('allowHealthData', allowHealthData);
  const segmentId = convertAppTypeToSegment();
  // Cutting the stack also settles how the screen ends: with nothing behind it, `allowHealthData`
  // restarts the app instead of going back.
  useOnFocus(() => holdStack(params));

  return (
    <MerovaPage
      buttons={
        <ContinueButtonMerova
          testID="permissionsContinueBtn"
          text={t('HomeMerova:permissions.popup.button')}
          isSending={allow.isRunning}
          onPress={() => allow.run(params)}
        />
      }
    >
      <Illustration pictures={getPictures()} size={verticalScale(160)} />
      <Heading role="heading" isCentered fontSize={24}>
        {t('HomeMerova:permissions.popup.title', null, segmentId)}
      </Heading>
      <Body isCentered>{t(getDescriptionKey(params.isUnderage), null, segmentId)}</Body>
    </MerovaPage>
  );
});
