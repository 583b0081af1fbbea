import { StyleSheet, View } from 'react-native';

/** What the side drawer shows. It is mounted with the tabs and stays mounted while the drawer is closed. */
export function DrawerContent() {
  return <View testID="drawer" style={styles.root} />;
}

const styles = StyleSheet.create({ root: { flex: 1 } });
