/*
 * Draws the question about push notifications: pictures, a title and a text on a `MerovaPage`,
 * with a button to accept and a link to decline. Both buttons hand the root store and the route's
 * params to a function in `allowNotifications`, which records the answer where one counts and
 * opens what comes next, so the screen itself neither navigates nor reads the params. The accept
 * label and the description are looked up by `device.os`, while the link has one text for iOS and
 * another elsewhere, because there it leads to the phone's settings.
 */
import bell from 'fluentui-emoji/icons/flat/bell.svg';
import speechBalloon from 'fluentui-emoji/icons/flat/speech-balloon.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_TEXT_BLACK } from '@/editions/colors';
import { verticalScale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { device, isIos } from '@/platform/device';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { Logo } from '@/ui/images/Logo';
import { MerovaTitle } from '@/ui/text/texts';
import { Body } from '@/ui/text/typography';
import { acceptNotifications, declineNotifications } from './allowNotifications';
import { MerovaPage } from './MerovaPage';

/** Asks for push notifications, in Merova's sign-up and, in most editions, after a first login on iOS. */
export const ScreenAllowNotifications = observer(function ScreenAllowNotifications({
  params,
}: ScreenProps<'ALLOW_NOTIFICATIONS'>) {
  const rootStore = useRootStore();
  // Drives the button's sending state. A run may end with the screen still open, when the user is
  // sent to the phone's settings or when starting push fails, so the button must become usable
  // again.
  const accept = useOneAtATime('acceptNotifications', acceptNotifications);
  // Off iOS this only opens the phone's settings: no answer is noted, and the question stays on
  // the screen.
  const decline = useOneAtATime('declineNotifications', declineNotifications);

  return (
    <MerovaPage
      header={
        <Logo
          height={44}
          {...byEdition({ default: {}, MEROVA: { accessibilityLabel: t('MerovaIcon:Accessibility.label') } })}
        />
      }
      buttons={
        <>
          <ContinueButtonMerova
            testID="allowNotificationsBtn"
            text={t(`screenAllowNotifications:merovaButton.accept.${device.os}`)}
            isSending={accept.isRunning}
            onPress={() => accept.run(rootStore, params)}
          />
          <PendrixButton
            variant="link"
            testID="cancelNotificationsBtn"
            text={t(
              isIos() ? 'screenAllowNotifications:cancelButton.cancel' : 'privacy:privacy.changeNotificationSettings',
            )}
            textColor={MEROVA_TEXT_BLACK}
            onPress={() => decline.run(rootStore, params)}
          />
        </>
      }
    >
      <Illustration pictures={[bell, speechBalloon, wrappedGift]} size={verticalScale(150)} />
      <MerovaTitle role="heading" style={{ fontFamily: theme.fonts.bold }}>
        {t('screenAllowNotifications:screenDescription.header')}
      </MerovaTitle>
      <Body isCentered>{t(`screenAllowNotifications:screenDescription.description.${device.os}`)}</Body>
    </MerovaPage>
  );
});
