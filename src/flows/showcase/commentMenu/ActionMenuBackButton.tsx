import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Entrance } from '@/flows/showcase/comments/Entrance';

const Arrow = drawIcon({
  grid: [50, 50],
  size: [56, 56],
  fill: '#fff',
  shapes: (color) => <LinePath d="M24 16l-9 9 9 9M15.5 25H35" color={color} width={2.4} />,
});

interface ActionMenuBackButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ActionMenuBackButton = ({ onPress, style }: ActionMenuBackButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <Entrance duration={350} style={style}>
      <TouchableOpacity accessibilityRole="button" aria-label="Back" onPress={onPress}>
        <Arrow size={rpx(56)} />
      </TouchableOpacity>
    </Entrance>
  );
};
