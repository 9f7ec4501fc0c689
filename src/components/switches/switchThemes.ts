/** One colour, or the two ends of a gradient. */
type ColorValue = string | readonly [string, string];

export interface SwitchTheme {
  activeBorderColor: ColorValue;
  inactiveBorderColor: ColorValue;
  activeTrackColor: ColorValue;
  inactiveTrackColor: ColorValue;
  activeThumbColor: string;
  inactiveThumbColor: string;
  /** "horizontal" by default; any other value means from top to bottom. */
  trackGradientDirection?: string;
}

export const colorValueToColorStops = (value: ColorValue): readonly [string, string] =>
  typeof value === 'string' ? [value, value] : value;

const white = { activeThumbColor: '#ffffff', inactiveThumbColor: '#ffffff' };

export const kDefaultSwitchTheme: SwitchTheme = {
  ...white,
  activeBorderColor: ['#BFBFBF', '#9E1068'],
  inactiveBorderColor: ['#BFBFBF', '#9E1068'],
  activeTrackColor: ['#FC3440', '#E462EB'],
  inactiveTrackColor: '#f5f5f5',
  trackGradientDirection: 'horizontal',
};

export const kPrimarySwitchTheme: SwitchTheme = {
  ...white,
  activeBorderColor: '#7B4BF6',
  inactiveBorderColor: '#BFBFBF',
  activeTrackColor: '#7B4BF6',
  inactiveTrackColor: '#F5F5F5',
};

const onGrey = (active: string): SwitchTheme => ({
  ...white,
  activeBorderColor: active,
  inactiveBorderColor: 'rgba(185, 185, 185, 0.4)',
  activeTrackColor: active,
  inactiveTrackColor: 'rgba(185, 185, 185, 0.4)',
});
export const kSecondarySwitchTheme = onGrey('rgba(130, 207, 46, 1)');
export const kLimeSwitchTheme = onGrey('#CF0');

export const switchThemes = {
  default: kDefaultSwitchTheme,
  primary: kPrimarySwitchTheme,
  secondary: kSecondarySwitchTheme,
  lime: kLimeSwitchTheme,
};
