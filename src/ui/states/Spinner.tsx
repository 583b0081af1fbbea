import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';

/** A spinner that stands by itself, and so is spoken. One inside a labelled control is a hidden `ActivityIndicator`. */
export function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator color={theme.accentText} aria-label={t('controls:loading')} {...props} />;
}
