import { Colors } from './Colors';
import type { Theme } from './theme';

/** One colour, one for each interface style, or one taken from the theme in scope. */
export type TextColor = string | { dark: string; light: string } | ((theme: Theme) => string);

export const resolveColor = (color: TextColor, isDarkMode: boolean, theme: Theme): string => {
  // The grey of secondary texts is too faint on white.
  if (color === Colors.Gray3 && !isDarkMode) return Colors.Gray7;
  if (typeof color === 'string') return color;
  if (typeof color === 'function') return color(theme);
  return isDarkMode ? color.dark : color.light;
};
