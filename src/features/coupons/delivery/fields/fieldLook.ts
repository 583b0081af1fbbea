import { useRootStore } from '@/core/rootStore';
import { MEROVA_INPUT_GREY, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { FONT_SANS_REGULAR } from '@/editions/fonts';
import { bySegment } from '@/editions/segments';
import type { FieldFrameProps } from '@/ui/fields/FieldFrame';

interface FieldLook extends Pick<FieldFrameProps, 'variant' | 'onFocusColor' | 'placeholderColor'> {
  textColor?: string;
  fontFamily?: string;
}

const looks: { default: FieldLook; MEROVA: FieldLook; TUSLAN: FieldLook } = {
  default: {},
  MEROVA: {
    variant: 'underlined',
    onFocusColor: MEROVA_INPUT_GREY,
    placeholderColor: MEROVA_INPUT_GREY,
    fontFamily: FONT_SANS_REGULAR,
  },
  TUSLAN: { placeholderColor: TUSLAN_DARK_BLUE, textColor: TUSLAN_DARK_BLUE },
};

/** The fields of the user's client: bare lines in Merova, dark blue words in Tuslan. Call it in an observer. */
export const useFieldLook = () => bySegment(useRootStore().userInfoStore.segmentId, looks);
