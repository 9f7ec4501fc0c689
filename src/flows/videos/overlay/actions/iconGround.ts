import { Platform } from 'react-native';

const inBrowsers = (color: string) => Platform.select({ web: color });

/** Grounds of the buttons where nothing is blurred behind them. */
export const iconGround = {
  /** The icon draws its own disc. */
  own: inBrowsers('rgba(0, 0, 0, 0)'),
  light: inBrowsers('rgba(170, 169, 169, 0.25)'),
};
