import { memo } from 'react';
import Svg, { Circle } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';

/** The round mark of a choice: filled with the theme's colour when on. */
export const OnSwitchIndicator = memo(({ value, color }: { value: boolean; color?: string }) => {
  const { primaryDarkColor } = useTheme().colors;
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20">
      <Circle
        cx={10}
        cy={10}
        r={8}
        stroke={Colors.Gray4}
        strokeWidth={1}
        fill={color ?? (value ? primaryDarkColor : Colors.Gray5)}
      />
    </Svg>
  );
});
