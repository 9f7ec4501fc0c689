import { memo } from 'react';
import { View } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FullScreenIcon } from '@/components/playback/fullScreenIcons';
import { AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { useAnyVideoContext } from '@/flows/videos/content/useAnyVideoContext';
import { useShowInCurrentAnyVideo } from '@/flows/videos/content/useShowInCurrentAnyVideo';
import { AnyVideoAction, type AnyVideoActionButtonProps } from '@/flows/videos/overlay/AnyVideoActionButton';
import { iconBackground } from './iconBackground';

/** The button that opens the show to which the video belongs. */
export const FullScreenAction = memo((button: AnyVideoActionButtonProps) => {
  const { rpx } = useResponsiveContext();
  const show = useShowInCurrentAnyVideo();
  const { useOpenShow } = useCommonAPI();
  const openShow = useOpenShow();
  const { video } = useAnyVideoContext();
  // Keeps the buttons below in their place while a live show loads.
  if (!show && video.type === AnyVideoType.LiveStream) return <View style={{ height: rpx(50) }} />;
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
