import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { drawIcon } from '@/components/icons/drawIcon';
import { avatarThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useTheme } from '@/components/look/useTheme';
import { showInfo } from '@/domain/show/showInfo';
import { ActionButton } from '@/flows/showcase/auction/ActionButton';

const BoltIcon = drawIcon({
  grid: [24, 24],
  size: [28, 28],
  shapes: (color) => (
    <Path
      d="M13.9 2.6 5.2 13.1c-.4.5-.1 1.2.6 1.2h4.6l-1.6 6.6c-.2.9.7 1.3 1.3.7l8.7-10.5c.4-.5.1-1.2-.6-1.2h-4.6l1.6-6.6c.2-.9-.7-1.4-1.3-.7Z"
      fill={color}
    />
  ),
});

interface SendLightingBoltActionButtonProps {
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onLongPress?: () => void;
}

const SendLightingBoltActionButton = (button: SendLightingBoltActionButtonProps) => {
  const { primaryLightColor } = useTheme().colors;
  const { disableLightingBoltForAll, lightingBoltButtonImage } =
    showInfo(useCurrentShow()).showCustomization ?? {};
  if (disableLightingBoltForAll) return null;
  return (
    <ActionButton iconOnly {...button}>
      {lightingBoltButtonImage ? (
        <KesImage
          uri={lightingBoltButtonImage}
          resizeTo={avatarThumbnail}
          accessibilityLabel="Send a bolt"
          style={avatarThumbnail}
        />
      ) : (
        <BoltIcon fill={primaryLightColor} role="img" aria-label="Send a bolt" />
      )}
    </ActionButton>
  );
};
export default SendLightingBoltActionButton;
