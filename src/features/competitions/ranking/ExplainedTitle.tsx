import { type PropsWithChildren, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Popover } from '@/ui/sheets/Popover';
import { Body, Caption, Strong } from '@/ui/text/typography';

interface Props extends PropsWithChildren {
  label: string;
  title: string;
  text: string;
}

/** A label with a question mark, which opens its explanation in a popover. */
export function ExplainedTitle({ label, title, text, children }: Props) {
  const anchor = useRef<ViewInstance>(null);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  return (
    <>
      <PlatformTouchable testID="explainedTitle" hitSlop={12} onPress={() => setIsOpen(true)} style={styles.label}>
        <Caption>{label}</Caption>
        <View ref={anchor} collapsable={false}>
          <Icon name="help-circle" size={19} color={theme.accentText} />
        </View>
      </PlatformTouchable>
      <Popover
        isVisible={isOpen}
        anchor={anchor}
        onClose={close}
        width={340}
        accessibilityLabel={title}
        testID="explanation"
      >
        <View style={styles.content}>
          <CloseIconButton onPressClose={close} buttonStyle={styles.close} />
          <Strong role="heading" isCentered style={styles.title}>
            {title}
          </Strong>
          <Body isCentered>{text}</Body>
          {children}
        </View>
      </Popover>
    </>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  content: { gap: 10 },
  close: { top: -4, start: -4 },
  title: { marginHorizontal: 36, marginTop: 4 },
});
