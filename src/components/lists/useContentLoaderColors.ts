import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { Colors } from '@/components/look/Colors';

/** Colours of the shapes that stand for loading content, and of the highlight that passes over them. */
export const useContentLoaderColors = () =>
  useIsDarkMode() ? { bgColor: '#131313', fgColor: '#222' } : { bgColor: '#dfdfdf', fgColor: Colors.Gray8 };
