/*
 * Plays the bundled animations in an endless loop and lists the app's sounds as buttons. Both
 * grids are built from object entries, so a new entry in ANIMATIONS or SoundPlayer appears without
 * a change to the markup.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Animation } from '@/platform/animation';
import confetti from '@/resources/animations/confetti.json';
import flyingCoins from '@/resources/animations/flyingCoins.json';
import pointingHand from '@/resources/animations/pointingHand.json';
import { SoundPlayer } from '@/ui/sounds/SoundPlayer';
import { Page, Section } from '../Page';

const ANIMATIONS = { confetti, flyingCoins, pointingHand };

export function EffectsPage() {
  // Each sound is called through an arrow function, so the press event isn't passed to it as an
  // argument. It is also called detached from SoundPlayer, so a sound function must not rely on
  // this.
  return (
    <Page>
      <Section title="Animations">
        <View style={styles.grid}>
          {Object.entries(ANIMATIONS).map(([name, source]) => (
            <Animation key={name} source={source} loop style={styles.animation} />
          ))}
        </View>
      </Section>
      <Section title="Sounds">
        <View style={styles.grid}>
          {Object.entries(SoundPlayer).map(([name, play]) => (
            <Pressable key={name} role="button" onPress={() => play()} style={styles.sound}>
              <Text>{name}</Text>
            </Pressable>
          ))}
        </View>
      </Section>
    </Page>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  animation: { width: 150, height: 150 },
  sound: { padding: 10, borderRadius: 8, borderWidth: StyleSheet.hairlineWidth },
});
