/*
 * Shows the walking day on the shared information page, with a numbered card of prizes and, above
 * it, a card of winners when the user's segment features carry them. The winners are read from the
 * root store by a component of their own, while the rest of the page comes from translations and
 * bundled pictures. That card also offers a link that writes to support.
 */
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import personWalking from 'fluentui-emoji/icons/flat/person-walking-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { getMailSender, getMailToUrl } from '@/core/links/supportMail';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Body, Strong } from '@/ui/text/typography';
import { InfoPage, NumberedCard } from './InfoPage';

/**
 * The order matters, since the card numbers prizes by position. The const assertion keeps the
 * literal keys, which lets the translation function check them.
 */
const PRIZES = [
  'WalkingDayCompetition:prize.1',
  'WalkingDayCompetition:prize.2',
  'WalkingDayCompetition:prize.3',
] as const;

/** The walking day: its date and prizes and, once there are any, its winners. */
export function ScreenWalkingDayCompetition() {
  const title = t('WalkingDayCompetition:screenTitle.title');
  return (
    <InfoPage
      topBarTitle={title}
      pictures={[personWalking, partyPopper]}
      title={title}
      terms={t('WalkingDayCompetition:terms')}
    >
      <WinnersText />
      <Body isCentered>
        {t('WalkingDayCompetition:howItWorks.text1.beforeDate')}
        <Strong>{` ${t('WalkingDayCompetition:howItWorks.text1.date')} `}</Strong>
        {t('WalkingDayCompetition:howItWorks.text1.afterDate')}
      </Body>
      <CommonImage source={footprints} width={44} height={44} style={styles.picture} />
      <NumberedCard
        title={t('WalkingDayCompetition:howItWorks.text2')}
        picture={images.trophy}
        lines={PRIZES.map((prize) => t(prize))}
      >
        <CommonImage source={images.groupIconCommunity} width={64} height={64} style={styles.picture} />
      </NumberedCard>
    </InfoPage>
  );
}

/**
 * The sender's fields are spread first, so the subject and body set here win over any of the same
 * name. Nothing waits for the link to open, hence the void.
 */
function writeToSupport() {
  const subject = t('WalkingDayCompetition:winnersText.mail.subject');
  void openLink(getMailToUrl({ ...getMailSender(), subject, body: '' }));
}

/**
 * As an observer of its own it can follow the store without the whole screen being drawn again.
 */
const WinnersText = observer(function WinnersText() {
  // Any missing link in this chain gives undefined, and the card is then left out.
  const winners = useRootStore().userInfoStore.segmentFeatures?.isWalkingDayCompetitionScreen?.winners;
  if (!winners) return null;

  // The winners become the numbered lines. The link is nested inside the body text so that it
  // flows within the sentence.
  return (
    <NumberedCard title={t('WalkingDayCompetition:winnersText.text1')} lines={winners}>
      <Body isCentered>
        {`${t('WalkingDayCompetition:winnersText.contact.text1')} `}
        <Body role="link" color={theme.accentText} onPress={writeToSupport} style={styles.link}>
          {t('WalkingDayCompetition:winnersText.contact.text2')}
        </Body>
        {` ${t('WalkingDayCompetition:winnersText.contact.text3')}`}
      </Body>
    </NumberedCard>
  );
});

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  link: { textDecorationLine: 'underline' },
});
