import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextRegular } from '@/ui/text/texts';
import { useStepsAccess } from './useStepsAccess';

const WORDING = {
  askable: { text: 'stepsNotice:text', button: 'stepsNotice:allow' },
  blocked: { text: 'stepsNotice:text', button: 'stepsNotice:settings' },
  outdated: { text: 'appAlert:versionUpdateRequest', button: 'stepsNotice:update' },
  sensorless: { text: 'stepsNotice:noSensor', button: 'stepsNotice:watch' },
} as const;

/** Stands under a home whose steps stay at 0 because the phone does not let the app read them. */
export const StepsNotice = observer(function StepsNotice() {
  const { isGarmin, isFitbit } = useRootStore().userInfoStore;
  // The steps of these watches come from the watch's maker.
  return isGarmin || isFitbit ? null : <PhoneStepsNotice />;
});

const PhoneStepsNotice = observer(function PhoneStepsNotice() {
  const { access, mend } = useStepsAccess();
  if (access === 'granted') return null;
  return (
    <View role="alert" testID="stepsNotice" style={styles.notice}>
      <CommonImage source={footprints} width={28} height={28} />
      <TextRegular color={theme.text} style={styles.text}>
        {t(WORDING[access].text)}
      </TextRegular>
      <PendrixButton
        testID="stepsNoticeBtn"
        text={t(WORDING[access].button)}
        textStyle={styles.label}
        style={styles.button}
        isLoading={mend.isRunning}
        onPress={() => mend.run()}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 8,
    // Tuslan's middle tab rises above its bar.
    paddingBottom: byEdition({ default: 8, TUSLAN: 18 }),
    borderTopWidth: 1,
    borderTopColor: theme.border,
    backgroundColor: theme.surface,
  },
  text: { flex: 1, fontFamily: theme.fonts.regular },
  button: { height: 40, paddingHorizontal: 16 },
  label: { fontSize: 15 },
});
