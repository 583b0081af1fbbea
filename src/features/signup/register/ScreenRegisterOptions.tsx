/*
 * Offers e-mail, Facebook and Apple on one card, for new and returning users alike. `isNewUser`
 * chooses the pictures, the subtitle and where the e-mail button leads. The Facebook and Apple
 * buttons, the alert and the unknown-account modal share one `SignInStore`, so what a button
 * starts can be reported by the other two. The e-mail button only navigates, and reads that store
 * to know whether it may.
 */
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import wavingHand from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { useState } from 'react';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { getCoin } from '@/editions/pictures/coins';
import { convertAppTypeToSegment } from '@/editions/segments';
import { SignInStore } from '@/features/login/session/SignInStore';
import { WrongDetailsAlert } from '@/features/login/session/WrongDetailsAlert';
import { OrElement } from '@/features/login/social/OrElement';
import { AppleLogin, FacebookButton } from '@/features/login/social/socialButtons';
import { UnknownAccountModal } from '@/features/login/social/UnknownAccountModal';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { EntryButton } from '@/ui/entry/EntryButton';
import { BottomPicture, MakersLogo } from '@/ui/entry/EntryFooter';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { FormCard } from '@/ui/entry/FormCard';
import { Popups } from '@/ui/overlay/Popups';

/** The ways to sign up, or for a returning user to log in. */
export function ScreenRegisterOptions({ params: { isNewUser, orgLoginInfo } }: ScreenProps<'REGISTER_OPTIONS'>) {
  // The initialiser runs once per mounted screen, so redraws keep the same store. It holds the
  // params of the first render; later ones do not reach it.
  const [store] = useState(() => new SignInStore({ isNewUser, orgLoginInfo }));
  const isPendrix = getAppType() === appTypes.PENDRIX;
  const segmentId = convertAppTypeToSegment();
  // Only PENDRIX prints this as a subtitle.
  const description = isNewUser ? 'RegisterOptions:description' : 'RegisterOptions:description.old.user';

  const continueWithEmail = () => {
    // While a sign-in is being sent, a tap here is dropped; otherwise its answer would arrive with
    // another screen open.
    if (store.isSending) return;
    // A new user takes `orgLoginInfo` along, from which the form fills in the name. A returning
    // user goes to the login screen without params.
    if (isNewUser) navigate(routes.REGISTER, { orgLoginInfo });
    else navigate(isPendrix ? routes.LOGIN_PENDRIX : routes.LOGIN);
  };

  // Outside PENDRIX the back button and the footer are both off, and the heading has no subtitle.
  return (
    <EntryFrame
      isBack={isPendrix}
      footer={
        isPendrix && (
          <>
            {!isNewUser && <BottomPicture />}
            <MakersLogo />
          </>
        )
      }
      testID="registerOptions"
    >
      <EntryHeading
        pictures={isNewUser ? [runningShoe, getCoin(), wrappedGift] : [wavingHand, runningShoe, getCoin()]}
        title={t('RegisterOptions:title', null, segmentId)}
        subtitle={isPendrix ? t(description) : undefined}
      />
      <FormCard>
        <EntryButton
          text={t('RegisterOptions:email', null, segmentId)}
          iconName="mail-outline"
          testID="pendrixEmailBtn"
          onPress={continueWithEmail}
        />
        {getAppType() === appTypes.MEROVA && <OrElement />}
        <FacebookButton store={store} text={t('RegisterOptions:facebook', null, segmentId)} />
        <AppleLogin store={store} />
        <WrongDetailsAlert store={store} />
      </FormCard>
      <Popups>
        <UnknownAccountModal store={store} />
      </Popups>
    </EntryFrame>
  );
}
