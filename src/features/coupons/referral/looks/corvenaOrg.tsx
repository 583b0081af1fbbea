import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import loveLetter from 'fluentui-emoji/icons/flat/love-letter.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { getClientName } from '@/editions/appName';
import { theme } from '@/editions/theme';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { CorvenaText, TextMed, TextSmall } from '@/ui/text/texts';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import type { Referrals } from '../contract';
import { InfoPanel } from '../InfoPanel';
import { ExplanationText, type ReferralLook } from './general';

const ReferralCorvenaOrgBody = observer(function ReferralCorvenaOrgBody(referrals: Referrals) {
  return (
    <>
      <CorvenaText role="heading">
        {t('corvenaOrg:Referral:title', { coinsToFriend: referrals.coinsToFriend })}
      </CorvenaText>
      <ServedPicture
        name="referralGift"
        standIn={<Illustration pictures={[wrappedGift, handshake]} size={120} />}
        style={styles.gift}
      />
      <TextMed isCentered color={theme.text}>
        {t('corvenaOrg:Referral:ReferralBody.text1', { segmentName: getClientName() })}
      </TextMed>
      <ExplanationText {...referrals} />
    </>
  );
});

export const corvenaOrgLook: ReferralLook = {
  TopBar: () => (
    <CorvenaOrgCommonTopBar
      isBack
      BodyText={t('corvenaOrg:Referral:topbar.title')}
      image={<ServedPicture name="referralShare" standIn={loveLetter} width={30} />}
    />
  ),
  Offer: ReferralCorvenaOrgBody,
  Footer: (referrals) => (
    <>
      <TextSmall isCentered color={theme.textMuted}>
        {t('corvenaOrg:Referral:notice')}
      </TextSmall>
      <InfoPanel {...referrals} />
    </>
  ),
  getShareText: ({ segmentId }) => t('corvenaOrg:Referral:copyCode.button', null, segmentId),
};

const styles = StyleSheet.create({ gift: { alignSelf: 'center', minHeight: 120 } });
