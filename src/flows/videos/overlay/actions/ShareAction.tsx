import { memo } from 'react';
import { ShareButtonIcon } from '@/components/icons/ShareButtonIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { isAnyVideoShareable } from '@/domain/anyVideo/anyVideoRights';
import { AnyVideoAction, type AnyVideoActionButtonProps } from '@/flows/videos/overlay/AnyVideoActionButton';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { iconBackground } from './iconBackground';
import { useShareAnyVideo } from './useShareAnyVideo';

export const ShareAction = memo(({ video, ...button }: AnyVideoActionButtonProps & { video: AnyVideo }) => {
  const { rpx } = useResponsiveContext();
  const share = useShareAnyVideo(video);
  if (!isAnyVideoShareable(video)) return null;
  return (
    <AnyVideoAction
      label="Share"
      bgColor={iconBackground.light}
      {...button}
      onPress={() => void share().catch(onErrorAlert)}
    >
      <ShareButtonIcon size={rpx(50)} />
    </AnyVideoAction>
  );
});
