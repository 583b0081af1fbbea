/*
 * Fills the shared information page with the three steps of the invite-a-friend competition. The
 * first step is a component that mixes text with pictures, the other two are plain strings, and
 * the card numbers them alike.
 */
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import megaphone from 'fluentui-emoji/icons/flat/megaphone.svg';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Body } from '@/ui/text/typography';
import { InfoPage, NumberedCard } from './InfoPage';

/** How the invite-a-friend competition works. */
export function ScreenReferralCompetition() {
  return (
    <InfoPage
      topBarTitle={t('ReferralComppetition:TopBar.title')}
      pictures={[images.trophy, megaphone, handshake]}
      title={t('ReferralComppetition:screenTitle.title')}
      terms={t('ReferralComppetition:terms')}
    >
      <NumberedCard
        title={t('ReferralComppetition:howItWorks.title')}
        lines={[
          <FindTheButton key="button" />,
          t('ReferralComppetition:howItWorks.text2'),
          t('ReferralComppetition:howItWorks.text3'),
        ]}
      />
    </InfoPage>
  );
}

/**
 * Returns a fragment on purpose: its parts become direct items of the card's numbered row and
 * share that row's direction, alignment and gap. A wrapping view would need to repeat them.
 */
function FindTheButton() {
  return (
    <>
      <Body style={styles.text}>{t('ReferralComppetition:howItWorks.text1')}</Body>
      <Icon name="arrow-forward" size={18} color={theme.textMuted} isMirrored />
      <ServedPicture
        name="referralShareButton"
        standIn={<Icon name="share-social-outline" size={32} color={theme.accentText} />}
        width={42}
      />
    </>
  );
}

/**
 * The text takes the width left over, which keeps the arrow and the button's picture at the end of
 * the row.
 */
const styles = StyleSheet.create({
  text: { flex: 1 },
});
