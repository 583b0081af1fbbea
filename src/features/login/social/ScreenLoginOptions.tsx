/*
 * Offers e-mail, Facebook and Apple as ways into the organisation edition. The e-mail button
 * navigates by itself, while the two social buttons hand their work to one SignInStore, made here
 * from the route's parameters. The alert below them gets that same store, so a refusal from either
 * button can appear in one place.
 */
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import sun from 'fluentui-emoji/icons/flat/sun.svg';
import wavingHand from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CorvenaTopLogo } from '@/ui/entry/corvenaPictures';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { growingButton } from '@/ui/entry/look';
import { SignInStore } from '../session/SignInStore';
import { WrongDetailsAlert } from '../session/WrongDetailsAlert';
import { AppleLogin, FacebookButton } from './socialButtons';

/** The organisation edition's three ways in. */
export function ScreenLoginOptions({ params }: ScreenProps<'LOGIN_CORVENA_ORG_STEP_1'>) {
  // Taken out here, isNewUser decides only where the e-mail button leads; neither the store nor
  // the sign-up route receives it.
  const { isNewUser, ...wizardParams } = params;
  // The initialiser function runs on the first render only, so the store and any sign-in under way
  // survive redraws. Parameters that change later do not reach it.
  const [store] = useState(() => new SignInStore(wizardParams));

  const continueWithEmail = () => {
    // A press is ignored while the store is sending, so the e-mail route cannot open in the middle
    // of a social sign-in.
    if (store.isSending) return;
    if (isNewUser) navigate(routes.REGISTER_CORVENA_ORG_STEP_5, wizardParams);
    else navigate(routes.LOGIN_CORVENA_ORG_STEP_2);
  };

  return (
    <EntryFrame isBack top={null} testID="loginOptions">
      <CorvenaTopLogo />
      <EntryHeading
        pictures={[wavingHand, runningShoe, sun]}
        title={t('CorvenaOrg:LoginOptions.title')}
        subtitle={t('CorvenaOrg:LoginOptions.description')}
      />
      <View style={styles.buttons}>
        <PendrixButton
          text={t('CorvenaOrg:LoginOptions.email')}
          iconName="mail-outline"
          style={styles.email}
          testID="emailBtnCorvena"
          onPress={continueWithEmail}
        />
        <FacebookButton
          store={store}
          isFromLoginScreen
          text={t('CorvenaOrg:LoginOptions.facebook')}
          testID="facebookBtnCorvena"
        />
        <AppleLogin store={store} isBlack />
        <WrongDetailsAlert store={store} />
      </View>
    </EntryFrame>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 14 },
  email: { ...growingButton, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
});
