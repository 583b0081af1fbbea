import { MEROVA_LIGHT_BLUE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';

/** The button of Merova's forms. Until all is filled in it only looks disabled: a press shows what is missing. */
export function FormButton({ isFilled, ...buttonProps }: ButtonProps & { isFilled: boolean }) {
  return (
    <ClearOfToasts>
      <PendrixButton
        backgroundColor={isFilled ? theme.accent : MEROVA_LIGHT_BLUE}
        textColor={isFilled ? theme.onAccent : theme.textMuted}
        {...buttonProps}
      />
    </ClearOfToasts>
  );
}
