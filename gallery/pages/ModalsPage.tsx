/*
 * Draws a gallery page whose buttons open modals, sheets and a popover, all of them mounted next
 * to the page from the start. One stack of names, `open`, decides what is visible: a press appends
 * a name, and `closeWith` handlers remove the last one and record how it was closed in `answer`.
 * The page prints that answer, and a context hands it to content drawn inside a modal.
 */
import { StackActions } from '@react-navigation/native';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { createContext, use, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { t } from '@/core/i18n/t';
import { container } from '@/navigation/container';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { DremwellWarning } from '@/ui/modals/DremwellWarning';
import { CHALLENGE_COUPON_CUSTOM_MODAL } from '@/ui/modals/PendrixCommonModal';
import { SimpleModal, type SimpleModalProps } from '@/ui/modals/SimpleModal';
import { PhotoChooserSheet } from '@/ui/sheets/PhotoChooserSheet';
import { Popover } from '@/ui/sheets/Popover';
import { TextMed } from '@/ui/text/texts';
import { Page, Section } from '../Page';
import { Row } from '../Row';

/**
 * One button is drawn for each of these names, serving as its text, test ID and modal key. `as
 * const` keeps the literals, so `Name` follows the list. The two names added to `Name` stay out of
 * the loop: 'second' opens from the stacked modal's OK, and 'popover' has its own button because
 * that one carries the ref.
 */
const NAMES = ['confirm', 'forced', 'tall', 'challenge', 'giftCode', 'stacked', 'photo', 'racePhoto'] as const;
type Name = (typeof NAMES)[number] | 'second' | 'popover';

/** Stands for a screen's store: what a modal reads from it shows that contexts reach the modal. */
const AnswerContext = createContext('');

/**
 * Takes the answer from the context and not from a prop, so it shows the current answer only if
 * the modal around it passes the page's contexts on.
 */
function LastAnswer() {
  return <TextMed testID="lastAnswer">{use(AnswerContext)}</TextMed>;
}

export function ModalsPage() {
  // Ordered, oldest first. Pressing 'stacked' and then its OK gives ['stacked', 'second'], so both
  // are visible; OK in the second leaves ['stacked'], and the first modal then shows 'ok' as the
  // last answer.
  const [open, setOpen] = useState<Name[]>([]);
  const [answer, setAnswer] = useState('');
  const anchor = useRef<ViewInstance>(null);

  // Returns a handler, so `onPress={show(name)}` in the JSX opens nothing while rendering.
  const show = (name: Name) => () => setOpen([...open, name]);
  const closeWith = (how: string) => () => {
    setAnswer(how);
    // Removes whatever was opened last, not a particular name, so the modal being closed has to be
    // the newest one. An empty stack stays empty.
    setOpen(open.slice(0, -1));
  };
  // Covers this page with the texts page and then opens a modal that belongs to the covered page.
  // It replaces the stack instead of appending, so 'confirm' is the only name open.
  const showFromUnderneath = () => {
    container.dispatch(StackActions.push('texts'));
    setOpen(['confirm']);
  };
  // Shared props, spread first in each modal so that the attributes after them win. Passing
  // `undefined` there removes a default: 'forced' loses its picture, its cancel text and its
  // backdrop handler this way.
  const modal = (name: Name): SimpleModalProps => ({
    isVisible: open.includes(name),
    mainImage: <Illustration pictures={[wrappedGift, partyPopper]} />,
    title: t('ChangeSegmentCorvenaOrg:topbar'),
    description: t('trainerDetails:trainerDetails.trainerMsgText'),
    okText: t('Common:OK'),
    onOkPress: closeWith('ok'),
    testIdOkBtn: 'okBtn',
    cancelText: t('appAlert:close'),
    onCancelPress: closeWith('cancel'),
    onBackdropPress: closeWith('backdrop'),
  });
  const sheet = (name: Name) => ({
    isVisible: open.includes(name),
    onClose: closeWith('closed'),
    // Records the choice but leaves the stack alone; the sheet goes away through `onClose`, which
    // then overwrites the answer with 'closed'.
    onPicked: () => setAnswer('picked'),
  });

  return (
    <AnswerContext value={answer}>
      <Page>
        <Section title="Modals">
          <Row>
            {NAMES.map((name) => (
              <PendrixButton key={name} text={name} testID={name} onPress={show(name)} />
            ))}
            <PendrixButton ref={anchor} text="popover" testID="popover" onPress={show('popover')} />
            <PendrixButton text="covered" onPress={showFromUnderneath} />
          </Row>
          <TextMed testID="answer">{answer}</TextMed>
        </Section>
      </Page>

      <SimpleModal {...modal('confirm')} />
      <SimpleModal {...modal('forced')} mainImage={undefined} cancelText={undefined} onBackdropPress={undefined} />
      <SimpleModal {...modal('tall')} topSpace={400} reverseButtons />
      <SimpleModal
        {...modal('challenge')}
        customModalId={CHALLENGE_COUPON_CUSTOM_MODAL}
        onBackdropPress={undefined}
        bottomComponent={<DremwellWarning />}
      />
      <SimpleModal {...modal('giftCode')} isFromGiftCodePopup isPopupCorvena giftCodeType={3} description="+250" />
      <SimpleModal {...modal('second')} title="Second" mainImage={undefined} />
      <SimpleModal
        {...modal('stacked')}
        title="First"
        onOkPress={show('second')}
        additionalTextLines={<LastAnswer />}
      />
      <PhotoChooserSheet {...sheet('photo')} onDelete={() => setAnswer('deleted')} />
      <PhotoChooserSheet {...sheet('racePhoto')} isRace />
      <Popover isVisible={open.includes('popover')} anchor={anchor} onClose={closeWith('closed')}>
        <TextMed>{t('trainerDetails:trainerDetails.trainerMsgText')}</TextMed>
      </Popover>
    </AnswerContext>
  );
}
