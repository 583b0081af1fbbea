/*
 * Offers the ways in which a new account can log in and sends the user down the chosen one. The
 * e-mail button only navigates to the next step and passes the collected params on unchanged. The
 * Facebook and Apple buttons work on one shared sign-in store that was given the same params, and
 * the alert beside them reads that store too.
 */
import door from 'fluentui-emoji/icons/flat/door.svg';
import key from 'fluentui-emoji/icons/flat/key.svg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { SignInStore } from '@/features/login/session/SignInStore';
import { WrongDetailsAlert } from '@/features/login/session/WrongDetailsAlert';
import { AppleLogin, FacebookButton } from '@/features/login/social/socialButtons';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { growingButton } from '@/ui/entry/look';
import { WizardFrame } from './WizardFrame';
import { getWizardColor, type WizardProps } from './wizardParams';

/** How the new account will log in. A Facebook or Apple account skips the e-mail step. */
export function ScreenLoginChoice({ params }: WizardProps) {
  // The initialiser runs only on the first render, so the buttons and the alert keep the same
  // store. Building it on each render would lose the state of a sign-in under way; params that
  // change later do not reach it.
  const [store] = useState(() => new SignInStore(params));
  return (
    <WizardFrame step={4} params={params}>
      <EntryHeading
        pictures={[door, key]}
        title={t('RegisterCorvenaOrgStep4:title')}
        subtitle={t('RegisterCorvenaOrgStep4:description')}
      />
      <View style={styles.buttons}>
        <PendrixButton
          text={t('RegisterCorvenaOrgStep4:emailButton')}
          iconName="mail-outline"
          backgroundColor={getWizardColor(params)}
          style={growingButton}
          testID="emailBtnCorvena"
          onPress={() => navigate(routes.REGISTER_CORVENA_ORG_STEP_5, params)}
        />
        <FacebookButton store={store} text={t('CorvenaOrg:LoginOptions.facebook')} testID="facebookBtnCorvena" />
        <AppleLogin store={store} isBlack isRegister />
        <WrongDetailsAlert store={store} />
      </View>
    </WizardFrame>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 14 } });
