/*
 * Lays out one touchable card for each entry of `genderOptions`, under the question's text. It
 * holds no state: the caller passes the answer in `value` and hears of a tap through `onChoose`,
 * so the highlight moves once the caller renders again with the new value.
 */
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import type { Gender } from '@/core/user/gender';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { getUserDefaultPic } from '@/ui/cards/defaultPictures';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextBig } from '@/ui/text/texts';
import { genderOptions } from './choiceQuestions';
import { QuestionBlock } from './QuestionBlock';

/**
 * As long as `value` is undefined, it equals no option's type and no card is marked.
 */
export function GenderButtons({ value, onChoose }: { value: Gender | undefined; onChoose: (gender: Gender) => void }) {
  return (
    <QuestionBlock text={t('RegisterMerovaStep1:genderQuestion.text')}>
      {genderOptions.map(({ type, label }) => (
        <PlatformTouchable
          key={type}
          isChosen={type === value}
          testID={`gender-${type}`}
          style={[styles.card, type === value && styles.chosen]}
          onPress={() => onChoose(type)}
        >
          <CommonImage source={getUserDefaultPic(type)} width={44} height={44} style={styles.picture} />
          <TextBig color={theme.text}>{t(label)}</TextBig>
        </PlatformTouchable>
      ))}
    </QuestionBlock>
  );
}

/**
 * The picture's radius of 22 is half its side of 44, which makes it round: change the two
 * together.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 10,
    borderWidth: 1.5,
    borderRadius: theme.radius.card,
    borderColor: theme.border,
  },
  chosen: { borderColor: theme.accentText },
  picture: { borderRadius: 22, overflow: 'hidden', backgroundColor: theme.tint },
});
