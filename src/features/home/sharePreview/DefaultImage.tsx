import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { palettes } from '@/editions/palettes';
import { images } from '@/editions/pictures/images';
import { scale } from '@/editions/scale';
import { Illustration } from '@/ui/images/Illustration';
import { Logo } from '@/ui/images/Logo';
import { Gradient } from '@/ui/layout/Gradient';
import { TextBigMerova, TitleBigMerova } from '@/ui/text/texts';

const [COLOR_FROM, COLOR_TO] = palettes.MEROVA.gradient;

/** The ready-made picture of a reached weekly goal. It is published in Arabic and in Hebrew only. */
export const DefaultImage = observer(function DefaultImage() {
  const user = useRootStore().userInfoStore;
  const language = user.language === 'ar' ? 'ar' : 'he';
  const isWithCoins = user.featureFlags?.isShowCoinsForWeeklyGoalReached;
  const line = isWithCoins ? 'home:sharePicture.withCoins' : 'home:sharePicture.text';
  return (
    <Gradient colorFrom={COLOR_FROM} colorTo={COLOR_TO} style={styles.picture}>
      <Logo edition="MEROVA" height={36} />
      <Illustration pictures={[images.trophy, runningShoe, partyPopper]} size={scale(180)} />
      <TitleBigMerova style={styles.words}>{t('home:sharePicture.title', null, null, language)}</TitleBigMerova>
      <TextBigMerova isCentered style={styles.words}>
        {t(line, null, null, language)}
      </TextBigMerova>
    </Gradient>
  );
});

const styles = StyleSheet.create({
  picture: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', padding: 16 },
  words: { writingDirection: 'rtl' },
});
