import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { routes } from '@/navigation/routes';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Logo } from '@/ui/images/Logo';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { TextSmall } from '@/ui/text/texts';
import type { Benefit } from '../contract';
import { LeadFields } from './LeadFields';
import { StoreLeadForm } from './StoreLeadForm';

interface Props {
  isVisible: boolean;
  benefit: Benefit;
  articleId: number;
  onClose(): void;
  onSent(): void;
}

/** Takes a reader's question to the business behind an item, or their details in return for its document. */
export const ModalLead = observer(function ModalLead({ isVisible, benefit, articleId, onClose, onSent }: Props) {
  const { name, docName = '', logoUrl } = benefit;
  const isWithFreeText = benefit.type === 'freeText';
  const variant = isWithFreeText ? 'freeText' : 'nameAndPhone';
  const [form] = useState(() => {
    const isWithEmail = !isWithFreeText && benefit.isWithEmail;
    return new StoreLeadForm({ origin: { articleId, route: routes.ARTICLE }, isWithFreeText, isWithEmail });
  });

  useEffect(() => form.setIsOpen(isVisible), [form, isVisible]);

  async function send() {
    if ((await form.saveLead.run()) && form.isStillHere()) onSent();
  }

  return (
    <SimpleModal
      isVisible={isVisible}
      mainImage={<ImageWithCache uri={logoUrl} style={styles.businessLogo} />}
      underImgSpace={8}
      title={t(`content:lead.${variant}.title`, { name, docName })}
      description={t(`content:lead.${variant}.description`, { name })}
      bottomComponent={<LeadFields form={form} />}
      okText={t('content:lead.send')}
      testIdOkBtn="leadSendBtn"
      isLoading={form.saveLead.isRunning}
      onOkPress={send}
      cancelText={t('content:lead.cancel')}
      onCancelPress={onClose}
      onBackdropPress={onClose}
      bottomText={
        <View style={styles.footer}>
          <TextSmall isCentered color={theme.textMuted}>
            {t('content:lead.footer', { name })}
          </TextSmall>
          <Logo edition="PENDRIX" height={20} />
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  businessLogo: { width: 64, height: 64, borderRadius: 16 },
  footer: { alignItems: 'center', gap: 8 },
});
