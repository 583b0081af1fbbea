import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { FONT_RUBIK_MED } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { clipboard } from '@/platform/sharing';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { directionStyles } from '@/ui/text/direction';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { useAnnouncement } from '@/ui/text/useAnnouncement';
import { useMainColor } from '@/ui/useMainColor';
import type { Invitation } from './contract';
import type { ReferralLook } from './looks/general';
import { openShareForRefferer } from './openShareForRefferer';

const TOLD_MS = 2500;

/** Copies a text, and tells for a moment that it has. */
function useCopy(text: string) {
  const [copiedAt, setCopiedAt] = useState<number>();
  useEffect(() => {
    if (!copiedAt) return;
    const timer = setTimeout(() => setCopiedAt(undefined), TOLD_MS);
    return () => clearTimeout(timer);
  }, [copiedAt]);

  async function copy() {
    try {
      await clipboard.copy(text);
      setCopiedAt(Date.now());
    } catch (error) {
      logException(error, 'copy referral code');
      showFailureToast(error);
    }
  }
  return { isCopied: copiedAt !== undefined, copy };
}

interface Props extends Pick<ReferralLook, 'getShareText'> {
  invitation: Invitation;
}

/** The code in a box that copies it, over the button that shares it. */
export const CopyCode = observer(function CopyCode({ invitation, getShareText }: Props) {
  const { userInfoStore } = useRootStore();
  const mainColor = useMainColor();
  const { isCopied, copy } = useCopy(invitation.referralCode);
  useAnnouncement(isCopied ? t('Referral:copyCode.copied') : null);
  return (
    <View style={styles.root}>
      <PlatformTouchable testID="copyReferralCode" onPress={copy} style={[styles.box, { borderColor: mainColor }]}>
        <TitleBig testID="referralCode" numberOfLines={1} color={theme.text} style={[styles.code, directionStyles.ltr]}>
          {invitation.referralCode}
        </TitleBig>
        <View collapsable={false} aria-live="polite" style={styles.action}>
          <Icon name={isCopied ? 'checkmark' : 'copy-outline'} size={18} color={theme.accentText} />
          <TextMed fontSize={14} color={theme.accentText}>
            {t(isCopied ? 'Referral:copyCode.copied' : 'Referral:copyCode.copy')}
          </TextMed>
        </View>
      </PlatformTouchable>
      <PendrixButton
        testID="shareReferralCode"
        iconName="share-social-outline"
        text={getShareText(userInfoStore)}
        backgroundColor={mainColor}
        onPress={() => openShareForRefferer(invitation)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  root: { gap: 12, marginVertical: 4 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 18,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: theme.radius.field,
    backgroundColor: theme.tint,
  },
  code: { flexShrink: 1, fontFamily: FONT_RUBIK_MED, fontSize: 24, letterSpacing: 2 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
