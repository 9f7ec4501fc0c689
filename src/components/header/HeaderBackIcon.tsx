import Svg, { Path } from 'react-native-svg';
import { type IconProps, useSvgProps } from '@/components/icons/useSvgProps';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const HeaderBackIcon = (props: IconProps) => {
  const { rpx } = useResponsiveContext();
  const { fill = 'black', ...svg } = useSvgProps(props, rpx(50), rpx(50));
  return (
    <Svg {...svg} fill="none" viewBox="0 0 50 50">
      <Path
        d="M31.8 25H18.5M24.3 19.2 18.5 25l5.8 5.8"
        stroke={fill}
        strokeWidth={2.35}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
};
