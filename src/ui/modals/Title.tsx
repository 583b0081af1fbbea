import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { byEdition } from '@/editions/byEdition';
import { CorvenaText, TitleBigMerova, TitleBigTuslan, TitleMed } from '@/ui/text/texts';

interface Props {
  title?: ReactNode;
  isFromGiftCodePopup?: boolean;
  /** Read by the CORVENA_ORG edition only. */
  titleStyle?: StyleProp<TextStyle>;
}

const EditionTitle = byEdition({ default: TitleMed, TUSLAN: TitleBigTuslan, MEROVA: TitleBigMerova });

/** The title of a popup, in the edition's look. */
export function Title({ title, isFromGiftCodePopup, titleStyle }: Props) {
  if (isFromGiftCodePopup) return <CorvenaText role="heading">{title}</CorvenaText>;
  return (
    <EditionTitle role="heading" testID="modalTitle" style={getIsCorvenaOrg() && titleStyle}>
      {title}
    </EditionTitle>
  );
}
