import { ScrollView, StyleSheet } from 'react-native';
import { getLanguage } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import type { MaintenanceModeInfo } from '@/core/startup/contract';
import { BACKGROUND_WHITE, TEXT_BLACK } from '@/editions/colors';
import { FONT_BOLD, FONT_REGULAR } from '@/editions/fonts';
import { device, isIos } from '@/platform/device';
import maintenance from '@/resources/pictures/startup/maintenance.png';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { directionStyles } from '@/ui/text/direction';
import { TitleMed } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { getSupportLink } from './supportLink';

interface Props {
  texts?: Pick<MaintenanceModeInfo, 'title' | 'description'>;
  supportEmail?: string;
}

/** Explains that the service is paused, and offers to close the app or to write to support. */
export function ScreenMaintenanceMode({ texts, supportEmail }: Props) {
  const language = getLanguage();
  // On a first start this screen shows before a direction is chosen.
  const direction = language === 'en' ? directionStyles.ltr : directionStyles.rtl;

  return (
    <ScrollView bounces={false} style={styles.root} contentContainerStyle={styles.content}>
      <CrossPlatformStatusBar backgroundColor={BACKGROUND_WHITE} />
      <TitleMed role="heading" style={[styles.title, direction]}>
        {texts?.title?.[language] || t('maintenanceMode:title')}
      </TitleMed>
      <ServedPicture testID="maintenancePicture" name="maintenance" standIn={maintenance} />
      <TitleMed style={[styles.description, direction]}>
        {texts?.description?.[language] || t('maintenanceMode:description')}
      </TitleMed>
      {/* An iPhone does not let an app close itself. */}
      {!isIos() && (
        <PendrixButton
          testID="maintenanceMode"
          text={t('maintenanceMode:buttonText2')}
          onPress={() => device.exitApp()}
          style={styles.close}
          textStyle={styles.closeLabel}
        />
      )}
      <PendrixButton
        variant="link"
        text={t('maintenanceMode:contactSupportText')}
        onPress={() => void openLink(getSupportLink(supportEmail))}
        textStyle={styles.supportLabel}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: BACKGROUND_WHITE },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 55, paddingBottom: 30 },
  title: { marginBottom: 40, paddingHorizontal: 24, fontFamily: FONT_BOLD, fontSize: 24 },
  description: {
    marginVertical: 15,
    padding: 40,
    fontFamily: FONT_REGULAR,
    fontSize: 16,
    lineHeight: 23,
    color: TEXT_BLACK,
  },
  close: { width: 305, marginBottom: 18, borderRadius: 40 },
  closeLabel: { fontSize: 20 },
  supportLabel: {
    fontFamily: FONT_REGULAR,
    fontSize: 20,
    lineHeight: 26,
    color: '#313131',
  },
});
