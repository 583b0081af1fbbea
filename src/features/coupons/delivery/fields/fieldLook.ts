import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { MEROVA_INPUT_GREY, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { FONT_SANS_REGULAR } from '@/editions/fonts';
import { scale } from '@/editions/scale';
import { bySegment } from '@/editions/segments';
import type { FieldFrameProps } from '@/ui/fields/FieldFrame';

interface FieldLook extends Pick<FieldFrameProps, 'variant' | 'onFocusColor' | 'placeholderColor'> {
  textColor?: string;
  fontFamily?: string;
  fontSize?: number;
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

/**
 * The fields of the user's client: bare lines in Merova, dark blue words in Tuslan, smaller until there is a value.
 * Call it in an observer.
 */
export function useFieldLook(value: string | null | undefined): FieldLook {
  const { segmentId } = useRootStore().userInfoStore;
  const look = bySegment(segmentId, looks);
  return segmentId === TUSLAN_APP_SEGMENT_ID ? { ...look, fontSize: scale(value ? 17 : 13) } : look;
}
