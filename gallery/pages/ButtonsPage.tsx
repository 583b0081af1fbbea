/*
 * Shows the button components in their variants, with icons beside them. Most buttons spread one
 * shared set of props and differ only in what is added after it, so the looks can be compared on
 * equal text. A press shows its effect as a toast, which makes it visible whether a handler ran.
 */
import { t } from '@/core/i18n/t';
import { showToast } from '@/core/toast/showToast';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { CorvenaOrgButton } from '@/ui/buttons/CorvenaOrgButton';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { SpinnerButton } from '@/ui/buttons/SpinnerButton';
import { TouchContainer } from '@/ui/buttons/TouchContainer';
import { TuslanButton } from '@/ui/buttons/TuslanButton';
import { Icon } from '@/ui/Icon';
import { Page, Section } from '../Page';
import { Row } from '../Row';

export function ButtonsPage() {
  // Spread first in each button, so props written after it win. The loading and disabled buttons
  // get the same onPress as the others: a toast from one of them means that state let the press
  // through. CorvenaOrgButton takes only the handler, not the text.
  const save = { text: t('SetPersonalDetails:button.text'), onPress: () => showToast(t('Common:Error')) };
  return (
    <Page>
      <Section title="PendrixButton">
        <PendrixButton {...save} testID="toastButton" />
        <PendrixButton {...save} variant="outlined" iconName="envelope" />
        <PendrixButton {...save} variant="plain" />
        <PendrixButton {...save} isLoading />
        <PendrixButton {...save} disabled />
      </Section>
      <Section title="ButtonFlat, TuslanButton, CorvenaOrgButton, SpinnerButton">
        <ButtonFlat {...save} />
        <TuslanButton {...save} iconName="facebook" />
        <CorvenaOrgButton onPress={save.onPress} />
        <SpinnerButton {...save} iconName="checkmark" />
      </Section>
      <Section title="TouchContainer, Icon">
        <Row>
          <TouchContainer accessibilityLabel={t('Common:OK')} onPress={() => showToast(t('Common:OK'), 'success')}>
            <Icon name="checkmark-circle" />
          </TouchContainer>
          <Icon name="question-circle" />
          <Icon name="chevron-forward" isMirrored />
        </Row>
      </Section>
    </Page>
  );
}
