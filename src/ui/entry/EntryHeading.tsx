import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import type { Scene } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { Illustration } from '@/ui/images/Illustration';
import { createText, type KitTextProps } from '@/ui/text/createText';
import { useGround } from './ground';
import { entryLook } from './look';

interface Props {
  pictures?: Scene;
  pictureSize?: number;
  title?: string;
  subtitle?: string;
  /** The title is the frame's, and stands here only where that has none in its bar. */
  isInBar?: boolean;
  onTitlePress?: () => void;
}

const Title = createText({ fontFamily: theme.fonts.bold, fontSize: 24, textAlign: 'center' });
const Line = createText({ fontFamily: theme.fonts.regular, fontSize: 16, textAlign: 'center' });

/** A centred line of text in the colour that reads on the screen's ground. */
export function EntryText(props: KitTextProps) {
  return <Line color={useGround().ink} {...props} />;
}

/** The picture, title and subtitle at the head of an entry screen. */
export function EntryHeading({ pictures, pictureSize = 128, title, subtitle, isInBar, onTitlePress }: Props) {
  const { ink } = useGround();
  const isTitleHere = title && !(isInBar && entryLook.hasTitleInBar);
  return (
    <View style={styles.heading}>
      {pictures && (
        <View accessible role="img" aria-label={t('loginScreens:Accessibility.image.top')} style={styles.picture}>
          <Illustration pictures={pictures} size={pictureSize} />
        </View>
      )}
      {isTitleHere ? (
        <Title role="heading" color={ink} suppressHighlighting onPress={onTitlePress}>
          {title}
        </Title>
      ) : null}
      {subtitle ? <EntryText>{subtitle}</EntryText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 6 },
  picture: { alignSelf: 'center', marginBottom: 8 },
});
