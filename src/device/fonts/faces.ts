/** The app's six faces; texts name them by these names. */
export { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
export { Roboto_400Regular_Italic } from '@expo-google-fonts/roboto/400Regular_Italic';
export { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
export { Roboto_500Medium_Italic } from '@expo-google-fonts/roboto/500Medium_Italic';
export { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
export { Roboto_700Bold_Italic } from '@expo-google-fonts/roboto/700Bold_Italic';
