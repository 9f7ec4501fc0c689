import { ActivityIndicator, TouchableOpacity } from 'react-native';
import { ShareButtonIcon } from '@/components/icons/ShareButtonIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { TopRightActionIconContainer } from './TopRightActionIconContainer';
import { useShareOnPromise } from './useShareOnPromise';

interface WiredShareButtonProps {
  playingShowTakeShot?: () => Promise<ShareAsset | undefined>;
}

export const WiredShareButton = ({ playingShowTakeShot }: WiredShareButtonProps) => {
  const { rpx } = useResponsiveContext();
  const announceUserInteracted = useAnnounceUserInteracted();
  const { loading, onPromise } = useShareOnPromise(playingShowTakeShot);
  const share = () => {
    announceUserInteracted();
    return onPromise();
  };
  return (
    <TouchableOpacity accessibilityRole="button" aria-label="Share" disabled={loading} onPress={share}>
      {loading ? (
        <TopRightActionIconContainer>
          <ActivityIndicator color="white" />
        </TopRightActionIconContainer>
      ) : (
        <ShareButtonIcon size={rpx(50)} />
      )}
    </TouchableOpacity>
  );
};
