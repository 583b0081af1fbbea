import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { FONT_RUBIK_MED } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { clipboard } from '@/platform/sharing';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { directionStyles } from '@/ui/text/direction';
import { TextMed, TitleBig } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { Invitation } from './contract';
import type { ReferralLook } from './looks/general';
import { openShareForRefferer } from './openShareForRefferer';

async function copy(code: string) {
  try {
    await clipboard.copy(code);
    showToast(t('Referral:copyCode.copied'));
  } catch (error) {
    logException(error, 'copy referral code');
    showFailureToast(error);
  }
}

interface Props extends Pick<ReferralLook, 'getShareText'> {
  invitation: Invitation;
}

/** The code in a box that copies it, over the button that shares it. */
export const CopyCode = observer(function CopyCode({ invitation, getShareText }: Props) {
  const { userInfoStore } = useRootStore();
  const mainColor = useMainColor();
  return (
    <View style={styles.root}>
      <PlatformTouchable
        testID="copyReferralCode"
        onPress={() => copy(invitation.referralCode)}
        style={[styles.box, { borderColor: mainColor }]}
      >
        <TitleBig testID="referralCode" numberOfLines={1} color={theme.text} style={[styles.code, directionStyles.ltr]}>
          {invitation.referralCode}
        </TitleBig>
        <View style={styles.action}>
          <Icon name="copy-outline" size={18} color={theme.accentText} />
          <TextMed fontSize={14} color={theme.accentText}>
            {t('Referral:copyCode.copy')}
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
