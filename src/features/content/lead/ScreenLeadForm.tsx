import speechBalloon from 'fluentui-emoji/icons/flat/speech-balloon.svg';
import telephone from 'fluentui-emoji/icons/flat/telephone-receiver.svg';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { FONT_BOLD } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { goBack } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { TuslanButton } from '@/ui/buttons/TuslanButton';
import { FormScroll } from '@/ui/fields/FormScroll';
import { Illustration } from '@/ui/images/Illustration';
import { Logo } from '@/ui/images/Logo';
import { Base } from '@/ui/layout/Base';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { useMainColor } from '@/ui/useMainColor';
import { LeadFields } from './LeadFields';
import { StoreLeadForm } from './StoreLeadForm';

/** The user leaves their details, so that a partner business can call back. */
export function ScreenLeadForm({ params: { isWithEmail, articleId } }: ScreenProps<'LEAD_FORM'>) {
  const form = useMemo(
    () => new StoreLeadForm({ origin: { articleId, route: routes.LEAD_FORM }, isWithEmail }),
    [articleId, isWithEmail],
  );
  const logo = getAppType() === appTypes.PENDRIX && (
    <View style={styles.logo}>
      <Logo height={24} />
    </View>
  );
  return (
    <Base>
      <CrossPlatformStatusBar />
      <TransparentTopBar isBack isTransparent right={logo} />
      <FormScroll contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <Illustration pictures={[telephone, speechBalloon]} size={130} />
          <TitleBig role="heading" isCentered fontSize={22} color={theme.text}>
            {t('LeadForm:title')}
          </TitleBig>
          <TextMed isCentered color={theme.textMuted}>
            {t('LeadForm:description')}
          </TextMed>
        </View>
        <LeadFields form={form} />
        <View style={styles.footer}>
          <WaitingForCallButton form={form} />
        </View>
      </FormScroll>
    </Base>
  );
}

const WaitingForCallButton = observer(function WaitingForCallButton({ form }: { form: StoreLeadForm }) {
  const { segmentId } = useRootStore().userInfoStore;
  const mainColor = useMainColor();
  const button = {
    testID: 'leadSendBtn',
    text: t('LeadForm:buttonText'),
    textStyle: styles.buttonText,
    isLoading: form.saveLead.isRunning,
    async onPress() {
      if ((await form.saveLead.run()) && form.isStillHere()) goBack();
    },
  };
  if (segmentId === TUSLAN_APP_SEGMENT_ID) return <TuslanButton {...button} style={styles.tuslanButton} />;
  return <PendrixButton {...button} backgroundColor={mainColor} />;
});

const styles = StyleSheet.create({
  logo: { marginEnd: 18 },
  content: { gap: 20, paddingHorizontal: 24, paddingBottom: 15 },
  header: { gap: 6 },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
  buttonText: { fontFamily: FONT_BOLD },
  tuslanButton: { width: 200 },
});
