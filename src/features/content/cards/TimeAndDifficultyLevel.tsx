import fire from 'fluentui-emoji/icons/flat/fire.svg';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n/t';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { SubText } from './SubText';

const LEVELS = [1, 2, 3];

interface Props {
  difficulty?: number | string | null;
  durationInMinutes?: number | null;
  /** The label, in place of the duration. */
  text?: string;
  isBig?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A label, and one to three lit flames for a training's difficulty. */
export function TimeAndDifficultyLevel({ difficulty, durationInMinutes, text, isBig, containerStyle }: Props) {
  if (!difficulty && !durationInMinutes && !text) return null;
  const level = Number(difficulty);
  return (
    <View style={[styles.row, containerStyle]}>
      <SubText isFirst={isBig} style={styles.label}>
        {text ?? t('corvenaOrgHome:timeAndDifficultyText', { minutes: durationInMinutes ?? 0 })}
      </SubText>
      {LEVELS.includes(level) && (
        <View accessible role="img" aria-label={t('content:difficulty.spoken', { level })} style={styles.row}>
          {LEVELS.map((flame) => (
            <ServedPicture
              key={flame}
              name={flame > level ? 'faintFlame' : 'fullFlame'}
              width={15}
              standIn={<CommonImage source={fire} width={17} height={17} style={flame > level && styles.faint} />}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, marginEnd: 4 },
  faint: { opacity: 0.25 },
});
