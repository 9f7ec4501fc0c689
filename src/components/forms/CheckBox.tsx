import Svg, { Rect } from 'react-native-svg';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

export const CheckBox = ({ isTicked }: { isTicked: boolean }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Svg width={rpx(20)} height={rpx(20)} viewBox="0 0 20 20" fill="none">
      <Rect
        x={1}
        y={1}
        width={18}
        height={18}
        rx={5}
        fill={isTicked ? Colors.Purple : undefined}
        stroke={isTicked ? Colors.Purple : Colors.Gray11}
        strokeWidth={1.4}
      />
      {isTicked && <LinePath d="M5.8 10.4l2.9 2.8 5.5-6" color={Colors.White} />}
    </Svg>
  );
};
