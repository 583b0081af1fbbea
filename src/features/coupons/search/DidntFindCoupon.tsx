import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { getMailLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { getMailSender, getSupportMailBody } from '@/core/links/supportMail';
import { theme } from '@/editions/theme';
import { settings } from '@/platform/settings';
import { TextLink } from '@/ui/buttons/TextLink';
import { TitleBig } from '@/ui/text/texts';

function writeToSupport() {
  const body = getSupportMailBody({ ...getMailSender(), body: t('searchAll:didntFindCoupon.body') });
  const subject = t('searchAll:didntFindCoupon.subject');
  return openLink(getMailLink({ to: settings.TEAM_PENDRIX ?? '', subject, body }));
}

/** Ends the results with a way to ask for a coupon that is missing. */
export function DidntFindCoupon() {
  return (
    <View style={styles.box}>
      <TitleBig isCentered isWithoutScale color={theme.text}>
        {t('searchAll:didntFindCoupon.title')}
      </TitleBig>
      <TextLink
        role="link"
        testID="didntFindCoupon"
        text={t('searchAll:didntFindCoupon.text')}
        onPress={writeToSupport}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 4,
    marginHorizontal: '5%',
    marginBottom: 24,
    padding: 18,
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
});
