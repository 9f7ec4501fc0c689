import { useIsDarkMode } from '@/components/layout/useIsDarkMode';

/** Whichever of the two fits the page around the caller. */
export const useSelectColor = <Value>({ dark, light }: { dark: Value; light: Value }) =>
  useIsDarkMode() ? dark : light;
