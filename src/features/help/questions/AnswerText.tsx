import { Fragment, use } from 'react';
import { Image, StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { theme } from '@/editions/theme';
import { LINK_END } from '@/ui/text/linkEnd';
import { TextBase } from '@/ui/text/texts';
import type { Piece } from './question';
import { RowLookContext } from './rowLook';

/** One paragraph of an answer, in the look of its row. */
export function AnswerText({ pieces, style }: { pieces: Piece[]; style?: StyleProp<TextStyle> }) {
  const { color, linkColor, answerSize } = use(RowLookContext);
  const text = [{ color, fontSize: answerSize, lineHeight: answerSize * 1.5 }, styles.regular, style];

  const draw = (piece: Piece) => {
    if (!piece || typeof piece === 'string') return piece;
    if ('bold' in piece) return <TextBase style={[text, styles.bold]}>{piece.bold}</TextBase>;
    // Only React Native's own image can stand inside a line of text.
    if ('picture' in piece) return <Image source={piece.picture} style={styles.picture} />;
    return (
      <TextBase role="link" onPress={() => piece.onPress()} style={[text, styles.link, { color: linkColor }]}>
        {piece.link}
      </TextBase>
    );
  };

  return (
    <TextBase style={text}>
      {pieces.filter(Boolean).map((piece, index) => (
        <Fragment key={index}>
          {index > 0 && ' '}
          {draw(piece)}
        </Fragment>
      ))}
      {LINK_END}
    </TextBase>
  );
}

const styles = StyleSheet.create({
  regular: { fontFamily: theme.fonts.regular },
  bold: { fontFamily: theme.fonts.bold },
  link: { fontFamily: theme.fonts.semi, textDecorationLine: 'underline' },
  picture: { width: 20, height: 20 },
});
