import type { StyleProp, ViewStyle } from 'react-native';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useTheme } from '@/components/look/useTheme';
import { ActionButton } from '@/flows/showcase/auction/ActionButton';
import { useIsHostActionButtonAvailable } from './useIsHostActionButtonAvailable';

/** Four tiles, as on the page that it opens. */
const HostActionsIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  shapes: (color) => (
    <LinePath
      d="M4.5 4.5h5.5v5.5H4.5ZM14 4.5h5.5v5.5H14ZM4.5 14h5.5v5.5H4.5ZM16.75 14v5.5M14 16.75h5.5"
      color={color}
      width={1.8}
    />
  ),
});

export const WiredHostActionButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { primaryLightColor } = useTheme().colors;
  const { actions } = useShowCaseContext();
  if (!useIsHostActionButtonAvailable()) return null;
  return (
    <ActionButton iconOnly onPress={() => actions.current?.present('_showActions')} style={style}>
      <HostActionsIcon fill={primaryLightColor} role="img" aria-label="Show actions" />
    </ActionButton>
  );
};
