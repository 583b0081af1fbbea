import { StyleSheet } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { DebouncedSearch, type DebouncedSearchProps } from './DebouncedSearch';

/** The search pill under a CORVENA_ORG top bar; nothing in the other editions. */
export function CorvenaSearch(props: Pick<DebouncedSearchProps, 'onTextSearchChanged' | 'onClearPressed' | 'testID'>) {
  if (!getIsCorvenaOrg()) return null;
  return (
    <DebouncedSearch {...props} autoFocus placeholder={t('CorvenaOrg.Group:search.placeholder')} style={styles.pill} />
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'center', width: '90%', height: 45, marginTop: 15 },
});
