import { memo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { ExitFullScreenIcon } from '@/components/playback/fullScreenIcons';
import { AnyVideoAction, type AnyVideoActionButtonProps } from '@/flows/videos/overlay/AnyVideoActionButton';
import { iconBackground } from './iconBackground';

/** The button that closes the player. */
export const DismissAction = memo((button: AnyVideoActionButtonProps) => {
  const { rpx } = useResponsiveContext();
  const goBack = useSafeNavBack({ fallbackToHome: true });
  return (
    <AnyVideoAction label="Close" bgColor={iconBackground.own} {...button} onPress={goBack}>
      <ExitFullScreenIcon size={rpx(50)} />
    </AnyVideoAction>
  );
});
