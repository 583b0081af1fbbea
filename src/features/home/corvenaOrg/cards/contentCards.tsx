import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { TimeAndDifficultyLevel } from '@/features/content/cards/TimeAndDifficultyLevel';
import { TitleBig } from '@/ui/text/texts';
import { CardFrame } from './CardFrame';
import { CardPicture } from './CardPicture';
import { CoinsLine } from './CoinsLine';
import type { CardViewProps } from './contract';
import { describeReward } from './describeReward';

export function ArticlesCardView({ data, onPress }: CardViewProps<'ARTICLES'>) {
  return (
    <CardFrame
      rightComponent={<CoinsLine label={t('corvenaOrgHome:readAndEarnText')} amount={describeReward(data)} />}
      buttonText={t('corvenaOrgHome:carouselArticlesButtonText')}
      onPress={onPress}
      testID="articlesCard"
    >
      <ImageAndTitle uri={data.image_big} title={data.title} />
    </CardFrame>
  );
}

export function VideosCardView({ data, onPress }: CardViewProps<'VIDEOS'>) {
  return (
    <CardFrame
      rightComponent={<CoinsLine label={t('corvenaOrgHome:fitAndEarnText')} amount={describeReward(data)} />}
      buttonText={t('corvenaOrgHome:carouselVideosButtonText')}
      widthShare={0.48}
      onPress={onPress}
      testID="videosCard"
    >
      <ImageAndTitle uri={data.imageBig} title={data.title} />
      <View style={styles.level}>
        <TimeAndDifficultyLevel {...data.trainingAttributes} />
      </View>
    </CardFrame>
  );
}

function ImageAndTitle({ uri, title }: { uri?: string; title?: string }) {
  return (
    <>
      <CardPicture uri={uri} />
      <TitleBig fontSize={17} numberOfLines={1} color={theme.text} style={styles.title}>
        {title}
      </TitleBig>
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 14, paddingTop: 10 },
  level: { alignItems: 'flex-start', paddingHorizontal: 14 },
});
