import { theme } from '@/components/look/theme';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** The app's theme, with the colours that the show's seller or event chose. */
export const decideShowCaseTheme = (show: CurrentShow) => {
  const { primaryDarkColor, primaryLightColor } = showInfo(show).showCustomization ?? {};
  return {
    ...theme,
    colors: {
      ...theme.colors,
      primaryDarkColor: primaryDarkColor || theme.colors.primaryDarkColor,
      primaryLightColor: primaryLightColor || theme.colors.primaryLightColor,
    },
  };
};
