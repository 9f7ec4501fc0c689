import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { IconProps } from './useSvgProps';

const discWithCross =
  'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20ZM16 14.73 14.73 16 12 13.27 9.27 16 8 14.73 10.73 12 8 9.27 9.27 8 12 10.73 14.73 8 16 9.27 13.27 12Z';

export const ClearIcon = memo(
  ({ size, width = size, height = size, fill = 'rgba(140, 140, 140, 1)', ...svg }: IconProps) => {
    const { rpx } = useResponsiveContext();
    return (
      <Svg {...svg} width={width ?? rpx(20)} height={height ?? rpx(20)} fill="none" viewBox="0 0 24 24">
        <Path d={discWithCross} fill={fill} fillRule="evenodd" />
      </Svg>
    );
  },
);
