import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import type { ProgramFinishedScreenData, ServerPicture } from '@/core/startup/contract';
import { OneAtATime } from '@/core/state/OneAtATime';
import { logout } from '@/core/user/logout';
import { BACKGROUND_WHITE, BLOCK_SEGMENT_BUTTON_BACKGROUND_COLOR, TEXT_WHITE } from '@/editions/colors';
import { FONT_BOLD, FONT_REGULAR, FONT_SEMI } from '@/editions/fonts';
import type { ScreenProps } from '@/navigation/params';
import finishedLogo from '@/resources/pictures/startup/programme-finished-logo.png';
import finished from '@/resources/pictures/startup/programme-finished.png';
import { CorvenaLogoBottomBar } from '@/ui/brand/CorvenaLogoBottomBar';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { VerticalSpace } from '@/ui/layout/VerticalSpace';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TitleMed } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';

function getDefaultData(): ProgramFinishedScreenData {
  return {
    title: [t('programFinished:title')],
    body: t('programFinished:body'),
    buttonColor: BLOCK_SEGMENT_BUTTON_BACKGROUND_COLOR,
    buttonText: t('programFinished:buttonText'),
  };
}

function Picture({ uri, ratio, widthPercentage, width, height }: ServerPicture) {
  return <CommonImage source={{ uri }} {...{ ratio, widthPercentage, width, height }} />;
}

/** Says that the organisation's programme has ended. The only way on is to log out, unless a return finds it running. */
export const ScreenBlockSegment = observer(function ScreenBlockSegment({ params }: ScreenProps<'BLOCK_SEGMENT'>) {
  const [leave] = useState(() => new OneAtATime('ScreenBlockSegment-logout', () => logout()));
  const ownData = params.programFinishedScreenData;
  const data = ownData ?? getDefaultData();

  return (
    <ScrollView style={styles.root} contentContainerStyle={styles.content}>
      <CrossPlatformStatusBar backgroundColor={TEXT_WHITE} />
      {!ownData && <ServedPicture name="programmeFinishedLogo" standIn={finishedLogo} />}
      {data.organizationLogo && <Picture {...data.organizationLogo} />}
      <TitleMed role="heading" style={styles.title}>
        {data.title?.join('\n')}
      </TitleMed>
      <TitleMed style={[styles.body, { fontFamily: data.bodyTextIsBold ? FONT_BOLD : FONT_REGULAR }]}>
        {data.body}
      </TitleMed>
      {!ownData && <ServedPicture name="programmeFinished" standIn={finished} />}
      {data.bottomImage && <Picture {...data.bottomImage} />}
      <PendrixButton
        testID="blockSegmentBtn"
        isFinal
        text={data.buttonText || 'logout'}
        textColor={TEXT_WHITE}
        textStyle={styles.label}
        backgroundColor={data.buttonColor || BLOCK_SEGMENT_BUTTON_BACKGROUND_COLOR}
        isLoading={leave.isRunning}
        onPress={() => void leave.run()}
        style={[styles.button, getIsCorvenaOrg() ? styles.round : styles.square]}
      />
      {data.withCorvenaBottomLogo && (
        <>
          <VerticalSpace height={80} />
          <CorvenaLogoBottomBar />
        </>
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: BACKGROUND_WHITE },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  title: { marginTop: 30, paddingHorizontal: 24, fontFamily: FONT_REGULAR, fontSize: 22, lineHeight: 28 },
  body: { marginTop: 10, paddingHorizontal: 40, paddingTop: 12, paddingBottom: 40, fontSize: 18, lineHeight: 23.5 },
  button: { width: 279, marginTop: 50 },
  square: { height: 45, borderRadius: 10 },
  round: { borderRadius: 40 },
  label: { fontFamily: FONT_SEMI, fontSize: 18 },
});
