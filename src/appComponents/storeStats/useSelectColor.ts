import { useIsDarkMode } from '@/components/layout/useIsDarkMode';

/** Returns the value for the dark or light mode of the surrounding page. */
export const useSelectColor = <Value>({ dark, light }: { dark: Value; light: Value }) =>
  useIsDarkMode() ? dark : light;
