import { Manrope_400Regular } from '@expo-google-fonts/manrope/400Regular';
import { Manrope_500Medium } from '@expo-google-fonts/manrope/500Medium';
import { Manrope_600SemiBold } from '@expo-google-fonts/manrope/600SemiBold';
import { Manrope_700Bold } from '@expo-google-fonts/manrope/700Bold';
import { Manrope_800ExtraBold } from '@expo-google-fonts/manrope/800ExtraBold';
import { FontDisplay, useFonts as useFontFiles } from 'expo-font';
import { displayInfo } from '../../platform/displayInfo';

const face = (uri: number) => ({ uri, display: FontDisplay.SWAP });

const faces = {
  'Manrope-Regular': face(Manrope_400Regular),
  'Manrope-Medium': face(Manrope_500Medium),
  'Manrope-SemiBold': face(Manrope_600SemiBold),
  // Some screens write the name of this font with a small "b".
  'Manrope-Semibold': face(Manrope_600SemiBold),
  'Manrope-Bold': face(Manrope_700Bold),
  'Manrope-ExtraBold': face(Manrope_800ExtraBold),
};

/**
 * Loads the fonts of the theme, and returns true when texts can be rendered. Only phones wait for the fonts, because
 * they don't update a visible text when its font has loaded.
 */
export function useFonts(): boolean {
  const [loaded, failure] = useFontFiles(faces);
  return loaded || failure !== null || displayInfo.swapsFonts;
}
