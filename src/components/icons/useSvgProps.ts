import type { SvgProps } from 'react-native-svg';

export type IconProps = Omit<SvgProps, 'fill'> & {
  /** Both width and height. */
  size?: number;
  fill?: string;
};

export const useSvgProps = (
  { size, width, height, ...props }: IconProps,
  defaultWidth: number,
  defaultHeight: number,
) => ({
  ...props,
  accessibilityLabel: props['aria-label'],
  width: size ?? width ?? defaultWidth,
  height: size ?? height ?? defaultHeight,
});
