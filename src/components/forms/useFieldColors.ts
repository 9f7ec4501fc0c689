import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';

export const useFieldColors = () => {
  const isDarkMode = useIsDarkMode();
  const { primaryLightColor, primaryDarkColor } = useTheme().colors;
  return isDarkMode
    ? {
        fill: '#2C2C2E',
        line: '#5A5A5E',
        text: Colors.White,
        hint: '#9A9AA0',
        error: '#FF6470',
        focus: primaryLightColor,
      }
    : {
        fill: Colors.White,
        line: Colors.Gray11,
        text: Colors.Black,
        hint: Colors.Gray12,
        error: Colors.Red,
        focus: primaryDarkColor,
      };
};
