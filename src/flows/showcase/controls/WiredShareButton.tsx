import { ActivityIndicator, TouchableOpacity } from 'react-native';
import { Circle } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useHasPage } from '@/components/navigation/useHasPage';
import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { TopRightActionIconContainer } from './TopRightActionIconContainer';
import { useShareOnPromise } from './useShareOnPromise';

export const ShareButtonIcon = drawIcon({
  grid: [50, 50],
  size: [50, 50],
  fill: 'white',
  shapes: (color) => (
    <>
      <Circle cx={25} cy={25} r={25} fill="black" fillOpacity={0.3} />
      <LinePath
        d="M25 28.5V15.5M20.5 19.5 25 15l4.5 4.5M20 23.5h-2.5v10.5h15V23.5H30"
        color={color}
        width={2}
      />
    </>
  ),
});

interface WiredShareButtonProps {
  playingShowTakeShot?: () => Promise<ShareAsset | undefined>;
}

export const WiredShareButton = ({ playingShowTakeShot }: WiredShareButtonProps) => {
  const { rpx } = useResponsiveContext();
  const announceUserInteracted = useAnnounceUserInteracted();
  const { loading, onPromise } = useShareOnPromise(playingShowTakeShot);
  if (!useHasPage()('_share')) return null;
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
