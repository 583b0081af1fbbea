import { readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';
import { useGround } from './ground';
import { growingButton } from './look';

/** The main button of an entry form: on a colour it is white, with that colour as its ink. */
export function EntryButton(props: ButtonProps) {
  const { from, isColored } = useGround();
  const onColor = isColored && {
    backgroundColor: theme.surface,
    textColor: readableOnWhite(from, theme.accentText),
  };
  return <PendrixButton {...onColor} {...props} style={[growingButton, props.style]} />;
}
