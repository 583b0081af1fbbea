import Antonio_400Regular from '@expo-google-fonts/antonio/400Regular/Antonio_400Regular.ttf';
import Antonio_700Bold from '@expo-google-fonts/antonio/700Bold/Antonio_700Bold.ttf';
import Assistant_300Light from '@expo-google-fonts/assistant/300Light/Assistant_300Light.ttf';
import Assistant_400Regular from '@expo-google-fonts/assistant/400Regular/Assistant_400Regular.ttf';
import Assistant_600SemiBold from '@expo-google-fonts/assistant/600SemiBold/Assistant_600SemiBold.ttf';
import Assistant_700Bold from '@expo-google-fonts/assistant/700Bold/Assistant_700Bold.ttf';
import Assistant_800ExtraBold from '@expo-google-fonts/assistant/800ExtraBold/Assistant_800ExtraBold.ttf';
import OpenSans_300Light from '@expo-google-fonts/open-sans/300Light/OpenSans_300Light.ttf';
import OpenSans_400Regular from '@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf';
import OpenSans_700Bold from '@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf';
import Rubik_400Regular from '@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf';
import Rubik_500Medium from '@expo-google-fonts/rubik/500Medium/Rubik_500Medium.ttf';
import Rubik_700Bold from '@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf';
import VarelaRound_400Regular from '@expo-google-fonts/varela-round/400Regular/VarelaRound_400Regular.ttf';
import Ionicons from '@expo/vector-icons/Ionicons';
import * as fonts from './fonts';

/** Family name to font file, for expo-font's `useFonts`. */
export const fontFiles = {
  [fonts.FONT_LIGHT]: Assistant_300Light,
  [fonts.FONT_REGULAR]: Assistant_400Regular,
  [fonts.FONT_SEMI]: Assistant_600SemiBold,
  [fonts.FONT_BOLD]: Assistant_700Bold,
  [fonts.FONT_EXTRA]: Assistant_800ExtraBold,
  [fonts.FONT_ROUND]: VarelaRound_400Regular,
  [fonts.FONT_RUBIK_REGULAR]: Rubik_400Regular,
  [fonts.FONT_RUBIK_MED]: Rubik_500Medium,
  [fonts.FONT_RUBIK_BOLD]: Rubik_700Bold,
  [fonts.FONT_SANS_LIGHT]: OpenSans_300Light,
  [fonts.FONT_SANS_REGULAR]: OpenSans_400Regular,
  [fonts.FONT_SANS_BOLD]: OpenSans_700Bold,
  [fonts.FONT_ANTONIO]: Antonio_400Regular,
  [fonts.FONT_ANTONIO_BOLD]: Antonio_700Bold,
  // Without the icons' font here, the first screen would be drawn without its icons, and then again.
  ...Ionicons.font,
};
