import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { Colors } from '@/components/look/Colors';

/** Of the shapes that stand for content, and of the light that passes over them. */
export const useContentLoaderColors = () =>
  useIsDarkMode() ? { bgColor: '#131313', fgColor: '#222' } : { bgColor: '#dfdfdf', fgColor: Colors.Gray8 };
