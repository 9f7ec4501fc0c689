import { memo, type ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { IconProps } from './useSvgProps';

const letter =
  'M8.7 14V8.1h2l.3-2.3H8.7V4.3c0-.7.2-1.1 1.1-1.1H11V1.1C10.8 1.1 10.1 1 9.3 1 7.5 1 6.3 2.1 6.3 4v1.8h-2v2.3h2V14Z';

/** `width` and `height` take precedence over `size`. */
const draw = (grid: string, units: number, ownFill: string, shapes: (fill: string) => ReactNode) =>
  memo(({ size, width, height, fill = ownFill, ...svg }: IconProps) => {
    const { rpx } = useResponsiveContext();
    const side = size ?? rpx(units);
    return (
      <Svg {...svg} width={width ?? side} height={height ?? side} fill="none" viewBox={grid}>
        {shapes(fill)}
      </Svg>
    );
  });

export const FacebookIcon = draw('0 0 15 15', 16, '#000000', (fill) => <Path d={letter} fill={fill} />);

export const FacebookCircleOutline = draw('0 0 24 25', 18, '#F6F7F8', (fill) => (
  <>
    <Circle cx={12} cy={12.5} r={10.5} stroke={fill} strokeWidth={1.5} />
    <Path d={letter} fill={fill} transform="translate(4.3 5)" />
  </>
));

export const InstagramCircleOutline = draw('0 0 24 25', 18, '#F6F7F8', (fill) => (
  <>
    <Rect x={2} y={2.5} width={20} height={20} rx={6} stroke={fill} strokeWidth={1.5} />
    <Circle cx={12} cy={12.5} r={4.6} stroke={fill} strokeWidth={1.5} />
    <Circle cx={17.6} cy={6.9} r={1.15} fill={fill} />
  </>
));
