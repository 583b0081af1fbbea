import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import loveLetter from 'fluentui-emoji/icons/flat/love-letter.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { CorvenaText, TextMed, TextSmall } from '@/ui/text/texts';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import type { Referrals } from '../contract';
import { InfoPanel } from '../InfoPanel';
import { ExplanationText, type ReferralLook } from './general';

const ReferralCorvenaOrgBody = observer(function ReferralCorvenaOrgBody(referrals: Referrals) {
  const { segmentName = '' } = useRootStore().userInfoStore;
  return (
    <>
      <CorvenaText role="heading">
        {t('corvenaOrg:Referral:title', { coinsToFriend: referrals.coinsToFriend })}
      </CorvenaText>
      <Illustration pictures={[wrappedGift, handshake]} size={120} />
      <TextMed isCentered color={theme.text}>
        {t('corvenaOrg:Referral:ReferralBody.text1', { segmentName })}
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
      image={<CommonImage source={loveLetter} width={30} height={30} />}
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
