import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import loveLetter from 'fluentui-emoji/icons/flat/love-letter.svg';
import megaphone from 'fluentui-emoji/icons/flat/megaphone.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { bySegment } from '@/editions/segments';
import type { Scene } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { Illustration } from '@/ui/images/Illustration';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { ScreenTopBar } from '@/ui/topBar/ScreenTopBar';
import type { Referrals } from '../contract';
import { InfoPanel } from '../InfoPanel';

/** What an edition puts around the code. */
export interface ReferralLook {
  TopBar: ComponentType;
  Offer: ComponentType<Referrals>;
  Footer: ComponentType<Referrals>;
  getShareText: (user: UserInfoStore) => string;
}

export const Presents = observer(function Presents() {
  const { segmentId } = useRootStore().userInfoStore;
  const pictures = bySegment<Scene>(segmentId, {
    default: [wrappedGift, handshake],
    MEROVA: [wrappedGift, loveLetter],
    TUSLAN: [wrappedGift, megaphone],
  });
  return (
    <>
      <Illustration pictures={pictures} size={160} />
      <TitleBig role="heading" isCentered fontSize={21} color={theme.text} style={{ fontFamily: theme.fonts.bold }}>
        {t('Referral:boldTitle', null, segmentId)}
      </TitleBig>
    </>
  );
});

export function ExplanationText({ coinsToFriend: coins, isBonusToInstaller }: Referrals) {
  return (
    <TextMed isCentered color={theme.text}>
      {t(`Referral:explenationText${isBonusToInstaller ? '_isBonusToInstaller' : ''}`, { coins })}
    </TextMed>
  );
}

function ReferralTopBar() {
  const { segmentId } = useRootStore().userInfoStore;
  return <ScreenTopBar title={t('Referral:topbar.title', null, segmentId)} testID="merovaReferScreenTopBar" />;
}

export const generalLook: ReferralLook = {
  TopBar: ReferralTopBar,
  Offer: (referrals) => (
    <>
      <Presents />
      <ExplanationText {...referrals} />
    </>
  ),
  Footer: InfoPanel,
  getShareText: ({ segmentId }) => t('Referral:copyCode.instructions', null, segmentId),
};
