/*
 * Turns a text key into a translated line in one of the looks below. The looks are components made
 * once, when the module loads; a render picks one, hands it the remaining text props and
 * translates the key with the client's name and the user's segment.
 */
import { observer } from 'mobx-react-lite';
import type { TextParameters } from '@/core/i18n/placeholders';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { getClientName } from '@/editions/appName';
import { theme } from '@/editions/theme';
import { createText, type KitTextProps } from '@/ui/text/createText';

const body = { fontFamily: theme.fonts.regular, color: theme.text, textAlign: 'center' } as const;

/**
 * `body` is spread first in each look, so what follows it wins: the title replaces the regular
 * font with the bold one.
 */
const looks = {
  title: createText({ ...body, fontSize: 20, fontFamily: theme.fonts.bold }),
  body: createText({ ...body, fontSize: 15 }),
  note: createText({ ...body, fontSize: 14, color: theme.textMuted }),
  link: createText({ ...body, fontSize: 14, color: theme.accentText, textDecorationLine: 'underline' }),
};

interface Props extends KitTextProps {
  text: TextKey;
  parameters?: TextParameters;
  look?: keyof typeof looks;
}

/** A centred line in the wording of the user's organisation, whose name it knows as `segmentName`. */
export const WatchText = observer(function WatchText({ text, parameters, look = 'body', ...textProps }: Props) {
  const { segmentId } = useRootStore().userInfoStore;
  const Text = looks[look];
  // Callers have the last word: `textProps` comes after the role, and `parameters` after
  // `segmentName`, so either default can be replaced.
  return (
    <Text role={look === 'title' ? 'heading' : undefined} {...textProps}>
      {t(text, { segmentName: getClientName(), ...parameters }, segmentId)}
    </Text>
  );
});
