import { memo } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';

interface StarIconProps {
  /** How much of it is filled, from the left: 0 to 1. */
  value: number;
  size?: number;
  fill?: string;
  inactiveFill?: string;
}

export const StarIcon = memo(
  ({ value, size = 21, fill = '#7B4BF6', inactiveFill = '#ccc' }: StarIconProps) => {
    const [id, reference] = useUniqueSvgElementId();
    const edge = `${Math.round(value * 100)}%`;
    return (
      <Svg width={size} height={(size * 20) / 21} viewBox="0 0 21 20">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
            <Stop offset={edge} stopColor={fill} />
            <Stop offset={edge} stopColor={inactiveFill} />
          </LinearGradient>
        </Defs>
        <Path
          fill={reference}
          d="M10.5 .6c.35 0 .66.2.82.5l2.5 5.16 5.6.85c.74.1 1.03 1 .5 1.52l-4.06 4.03.96 5.67c.13.72-.63 1.28-1.29.94L10.5 16.6l-5.03 2.67c-.66.34-1.42-.22-1.3-.94l.97-5.67L1.08 8.63c-.53-.52-.24-1.42.5-1.52l5.6-.85 2.5-5.16c.16-.3.47-.5.82-.5Z"
        />
      </Svg>
    );
  },
);
