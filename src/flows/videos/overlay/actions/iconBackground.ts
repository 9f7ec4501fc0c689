import { Platform } from 'react-native';

const inBrowsers = (color: string) => Platform.select({ web: color });

/** Backgrounds of the buttons in browsers, where nothing is blurred behind them. */
export const iconBackground = {
  /** For icons that draw their own disc. */
  own: inBrowsers('rgba(0, 0, 0, 0)'),
  light: inBrowsers('rgba(170, 169, 169, 0.25)'),
};
