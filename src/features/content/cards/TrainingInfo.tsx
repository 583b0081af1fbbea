import { View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { SubText } from './SubText';
import { TimeAndDifficultyLevel } from './TimeAndDifficultyLevel';

const FLAME = '\u{1F525}';

interface Props {
  durationInMinutes?: number;
  difficulty?: number | string;
  isFirst: boolean;
}

/** How long and how hard a training is. */
export function TrainingInfo({ durationInMinutes, difficulty, isFirst }: Props) {
  const level = Number(difficulty);
  return (
    <View>
      {!!durationInMinutes && (
        <SubText isFirst={isFirst}>
          {t('Trainings:trainingCard.trainingInfo.duration', { minutes: Math.trunc(durationInMinutes) })}
        </SubText>
      )}
      {getIsCorvenaOrg() ? (
        <TimeAndDifficultyLevel
          text={t('Trainings:trainingCard.trainingInfo.corvenaOrg.difficulty')}
          difficulty={difficulty}
          isBig={isFirst}
        />
      ) : (
        level > 0 && (
          <SubText isFirst={isFirst}>
            {t('Trainings:trainingCard.trainingInfo.difficulty', { difficulty: FLAME.repeat(level) })}
          </SubText>
        )
      )}
    </View>
  );
}
