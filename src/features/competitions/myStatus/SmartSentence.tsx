import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Caption, Strong } from '@/ui/text/typography';
import { isOfType } from '../competitionTypes';
import type { SmartSentenceParams } from '../contract';
import { useCompetitionsStore } from '../live/StoreCompetitions';
import { getSmartSentence } from './smartSentences';

/** What it takes the user, or their group, to move up. */
export const SmartSentence = observer(function SmartSentence({ params }: { params: SmartSentenceParams | undefined }) {
  const { competitionType, floatingCardData } = useCompetitionsStore();
  const words = getSmartSentence(competitionType, floatingCardData?.rank, params);
  if (!words) return null;

  return (
    <View testID="smartSentence" style={styles.root}>
      <View style={styles.line}>
        <Strong isCentered color={theme.accentText} style={styles.sentence}>
          {words.sentence}
        </Strong>
        {isOfType(competitionType, 'AVG_STEPS_BETWEEN_GROUPS') && (
          <ServedPicture
            name="sentenceSteps"
            width={18}
            standIn={<CommonImage source={images.stepsBlack} width={18} height={18} tintColor={theme.accentText} />}
          />
        )}
      </View>
      {words.stepsToDo ? (
        <Caption isCentered color={theme.accentText}>
          {t('corvenaOrg:competitions.myPersonalModal.smartSentence.position.2toLast.steps.p1')}
          <Strong color={theme.accentText}>{` ${words.stepsToDo} `}</Strong>
          {t('corvenaOrg:competitions.myPersonalModal.smartSentence.position.2toLast.steps.p2', {
            count: words.stepsToDo,
          })}
        </Caption>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  root: { gap: 2, padding: 12, borderRadius: theme.radius.card, backgroundColor: theme.tint },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  sentence: { flexShrink: 1 },
});
