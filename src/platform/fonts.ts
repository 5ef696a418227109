import { Inter_300Light } from '@expo-google-fonts/inter/300Light'
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular'
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold'
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold'
import { Inter_800ExtraBold } from '@expo-google-fonts/inter/800ExtraBold'
import { loadAsync } from 'expo-font'

/** Resolves when the fonts have loaded or failed to load. */
export const fontsLoaded: Promise<void> = loadAsync({
  light: Inter_300Light,
  regular: Inter_400Regular,
  semiBold: Inter_600SemiBold,
  bold: Inter_700Bold,
  extraBold: Inter_800ExtraBold,
}).catch(() => {})
