import { memo } from 'react';
import { Colors } from '@/components/look/Colors';
import { drawIcon } from './drawIcon';
import { LinePath } from './LinePath';
import type { IconProps } from './useSvgProps';

const Drawing = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Red,
  shapes: (color) => (
    <LinePath d="M12 2.9a9.1 9.1 0 1 0 0 18.2 9.1 9.1 0 0 0 0-18.2ZM12 7.5v5.2M12 16.3v.1" color={color} />
  ),
});

export const ErrorCircleIcon = memo(({ color, fill = color, ...props }: IconProps & { color?: string }) => (
  <Drawing {...props} fill={fill} />
));
