import Svg, { Circle } from 'react-native-svg';
import { SelectSvg } from '@/components/forms/SelectSvg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

/** The mark in front of an option: checked if it is selected, otherwise an empty circle. */
export const SelectionMark = ({ isSelected }: { isSelected: boolean }) => {
  const { rpx } = useResponsiveContext();
  const size = rpx(22);
  if (isSelected) return <SelectSvg width={size} height={size} />;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Circle cx={12} cy={12} r={9.25} stroke={Colors.Gray11} strokeWidth={1.5} />
    </Svg>
  );
};
