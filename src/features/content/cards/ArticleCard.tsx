import { observer } from 'mobx-react-lite';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { MEROVA_TEXT_BLACK, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { FONT_SANS_BOLD, FONT_SEMI } from '@/editions/fonts';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { TitleSmall } from '@/ui/text/texts';
import type { ArticleSummary } from '../contract';
import { Coins } from './Coins';
import { ReadMark, TuslanReadIcon } from './readMarks';
import { TrainingInfo } from './TrainingInfo';

export const IMAGE_HEIGHT = 159;
export const FIRST_IMAGE_HEIGHT = 189;

interface Props {
  article: ArticleSummary;
  /** The big card at the top of a list. */
  isFirst: boolean;
  isWithTrainingInfo?: boolean;
  onPress(): void;
}

/** One item of a content list: a raised white card, or in Tuslan a bare picture over its title. */
export const ArticleCard = observer(function ArticleCard({ article, isFirst, isWithTrainingInfo, onPress }: Props) {
  const { userInfoStore, uiStore } = useRootStore();
  const { segmentId } = userInfoStore;
  const { article_id, title, image_big, image_small, totalReward, training_attributes } = article;
  const isTuslan = segmentId === TUSLAN_APP_SEGMENT_ID;
  const isCompleted = article.is_completed || uiStore.uiStoreArticleQuestions.completedArticleIds.has(article_id);
  const spoken = [
    title,
    totalReward && t('articles:coins', { totalReward }, segmentId),
    isCompleted && t('articles:readIconTuslan.text'),
  ];

  return (
    <ButtonFlat
      testID={`articleCard-${article_id}`}
      accessibilityLabel={spoken.filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.card, !isTuslan && styles.raised]}
    >
      <View style={[styles.picture, isTuslan && styles.rounded, isFirst && styles.firstPicture]}>
        <ImageWithCache uri={isFirst ? image_big : image_small || image_big} style={StyleSheet.absoluteFill} />
        {isCompleted && (isTuslan ? <TuslanReadIcon /> : <ReadMark isBig={isFirst} />)}
      </View>
      <View style={[styles.texts, isTuslan && styles.flushTexts]}>
        <TitleSmall
          numberOfLines={2}
          fontSize={isFirst ? 18 : 14}
          style={bySegment<TextStyle>(segmentId, {
            default: titles.plain,
            MEROVA: titles.merova,
            TUSLAN: titles.tuslan,
          })}
        >
          {title}
        </TitleSmall>
        {isWithTrainingInfo && <TrainingInfo {...training_attributes} isFirst={isFirst} />}
        <Coins totalReward={totalReward} isFirst={isFirst} />
      </View>
    </ButtonFlat>
  );
});

const titles = StyleSheet.create({
  plain: { flexGrow: 1, color: theme.text },
  merova: { flexGrow: 1, color: MEROVA_TEXT_BLACK, fontFamily: FONT_SANS_BOLD },
  tuslan: { color: TUSLAN_DARK_BLUE, fontFamily: FONT_SEMI },
});

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderRadius: theme.radius.card },
  raised: { backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  picture: {
    height: IMAGE_HEIGHT,
    overflow: 'hidden',
    borderTopStartRadius: theme.radius.card,
    borderTopEndRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  firstPicture: { height: FIRST_IMAGE_HEIGHT },
  rounded: { borderRadius: theme.radius.card },
  texts: { flexGrow: 1, gap: 4, padding: 12 },
  flushTexts: { paddingHorizontal: 4, paddingTop: 8, paddingBottom: 4 },
});
