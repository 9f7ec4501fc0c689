import { useFonts } from 'expo-font';
import { fonts } from './fonts';

/** True once the fonts have loaded. Also true if that failed: texts then use the system's font. */
export const useAppFonts = (): boolean => {
  const [isLoaded, failure] = useFonts(fonts);
  return isLoaded || failure !== null;
};
