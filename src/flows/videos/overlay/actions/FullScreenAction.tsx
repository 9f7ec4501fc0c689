import { memo } from 'react';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FullScreenIcon } from '@/components/playback/fullScreenIcons';
import { useShowInCurrentAnyVideo } from '@/flows/videos/content/useShowInCurrentAnyVideo';
import { AnyVideoAction, type AnyVideoActionButtonProps } from '@/flows/videos/overlay/AnyVideoActionButton';
import { iconBackground } from './iconBackground';

/** The button that opens the show to which the video belongs. */
export const FullScreenAction = memo((button: AnyVideoActionButtonProps) => {
  const { rpx } = useResponsiveContext();
  const show = useShowInCurrentAnyVideo();
  const { useOpenShow } = useCommonAPI();
  const openShow = useOpenShow();
  if (!show || show.type === 'seller') return null;
  return (
    <AnyVideoAction
      label="Open the show"
      bgColor={iconBackground.own}
      {...button}
      onPress={() => openShow(show, [])}
    >
      <FullScreenIcon size={rpx(50)} />
    </AnyVideoAction>
  );
});
