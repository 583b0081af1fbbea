import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import type { OneAtATime } from '@/core/state/OneAtATime';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FieldError } from '@/ui/fields/FieldError';
import { TextRegular, TitleMed } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import { CategoryGrid } from './CategoryGrid';

interface Props extends ComponentProps<typeof CategoryGrid> {
  title: string;
  description: string;
  button: { text: string; testID: string };
  save: OneAtATime<void>;
}

/** A screen's body for picking up to three categories. The refusal of a fourth stands by the button, always in view. */
export const CategoryForm = observer(function CategoryForm({ title, description, button, save, ...grid }: Props) {
  return (
    <>
      <ScrollView contentContainerStyle={styles.body}>
        <TitleMed role="heading" color={theme.text} fontSize={20}>
          {title}
        </TitleMed>
        <TextRegular isCentered color={theme.textMuted} style={styles.explanation}>
          {description}
        </TextRegular>
        <CategoryGrid {...grid} />
      </ScrollView>
      <View style={styles.footer}>
        <FieldError
          testID="tooManyCategories"
          isCentered
          text={grid.selection.isTooManySelectedErrorVisible ? t('Preferences:errorSection.text') : null}
        />
        <PendrixButton
          {...button}
          backgroundColor={useMainColor()}
          isLoading={save.isRunning}
          onPress={save.run}
          style={styles.save}
        />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingTop: 28, paddingBottom: 12 },
  explanation: { marginTop: 6, marginBottom: 28, marginHorizontal: 15 },
  footer: { gap: 10, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  save: { alignSelf: 'center', width: '80%' },
});
