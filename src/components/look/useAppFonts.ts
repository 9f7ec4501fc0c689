import { useFonts } from 'expo-font';
import { fonts } from './fonts';

/** True once every face of the app can be drawn. A face that can't be loaded leaves the system's own. */
export const useAppFonts = (): boolean => {
  const [isLoaded, failure] = useFonts(fonts);
  return isLoaded || failure !== null;
};
