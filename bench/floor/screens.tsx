import { StackActions, useNavigation } from '@react-navigation/native';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { useEffect, useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { LIST_LENGTH } from '../listLength';

const PLACES = Array.from({ length: LIST_LENGTH }, (_, index) => index + 1);

export function Rows() {
  const navigation = useNavigation();
  const open = () => navigation.dispatch(StackActions.push('Details'));
  return (
    <FlatList
      data={PLACES}
      keyExtractor={String}
      renderItem={({ item }) => (
        <Pressable testID="floorRow" style={styles.row} onPress={open}>
          <Image source={wrappedGift} style={styles.picture} />
          <View>
            <Text>Row {item}</Text>
            <Text>A second line</Text>
          </View>
        </Pressable>
      )}
    />
  );
}

export function Details() {
  const navigation = useNavigation();
  return (
    <Pressable testID="floorDetails" onPress={() => navigation.goBack()}>
      <Image source={wrappedGift} style={styles.picture} />
      <Text>Details</Text>
      <Seconds />
    </Pressable>
  );
}

function Seconds() {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setSeconds((count) => count + 1), 1000);
    return () => clearInterval(timer);
  }, []);
  return <Text>{seconds}</Text>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 70, paddingHorizontal: 16 },
  picture: { width: 45, height: 45 },
});
