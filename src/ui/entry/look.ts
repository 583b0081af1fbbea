import { byEdition } from '@/editions/byEdition';
import type { FieldFrameProps } from '@/ui/fields/FieldFrame';

interface EntryLook {
  /** The fields stand on the ground itself, not on a white card. */
  isOpen?: boolean;
  fieldVariant?: FieldFrameProps['variant'];
  /** The sign-up's fields, where they differ from the login's. */
  signUpFieldVariant?: FieldFrameProps['variant'];
  /** The title of a form stands in the top bar, and the logo at the foot. */
  hasTitleInBar?: boolean;
}

/** How the edition's screens before the home differ from the others'. */
export const entryLook = byEdition<EntryLook>({
  default: { hasTitleInBar: true },
  PENDRIX: { isOpen: true },
  HALVREN: { hasTitleInBar: true, signUpFieldVariant: 'underlined' },
  MEROVA: { fieldVariant: 'underlined' },
  TUSLAN: { isOpen: true, fieldVariant: 'underlined', hasTitleInBar: true },
  CORVENA_ORG: { isOpen: true, fieldVariant: 'underlined' },
});

/** A long label takes two lines on a small phone, and its button grows with it. */
export const growingButton = { height: 'auto', minHeight: 50, paddingVertical: 8 } as const;
