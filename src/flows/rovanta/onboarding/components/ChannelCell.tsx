import { TouchableOpacity } from 'react-native';
import { CloseCircleIcon } from '@/components/icons/CloseCircleIcon';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { Entrance } from '@/flows/rovanta/Entrance';
import type { SetupChannel } from '@/flows/rovanta/onboarding/connections/useSetupRovantaChannels';
import { StatusRow } from './StatusRow';

interface ChannelCellProps {
  channel: SetupChannel;
  /** Position in the list: each cell appears a little after the one before. */
  index: number;
  onRemove: (channel: SetupChannel) => void;
}

export const ChannelCell = ({ channel, index, onRemove }: ChannelCellProps) => {
  const { rpx } = useResponsiveContext();
  const { name = '', profilePictureUrl } = channel;
  return (
    <Entrance duration={450} delay={index * 100} fromBelow={50}>
      <StatusRow isFine>
        <KesImage
          uri={profilePictureUrl}
          style={{ width: rpx(40), height: rpx(40), borderRadius: rpx(20), backgroundColor: Colors.Gray1 }}
        />
        <Typography.Text bold style={{ flex: 1 }}>
          {name}
        </Typography.Text>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`Remove ${name}`}
          hitSlop={8}
          onPress={() => onRemove(channel)}
        >
          <CloseCircleIcon size={rpx(24)} />
        </TouchableOpacity>
      </StatusRow>
    </Entrance>
  );
};
