import { memo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { MutedIcon, UnmutedIcon } from '@/components/playback/soundIcons';
import { useMuteState } from '@/components/playback/useMuteState';
import { AnyVideoAction, type AnyVideoActionButtonProps } from '@/flows/videos/overlay/AnyVideoActionButton';

export const MuteAction = memo((button: AnyVideoActionButtonProps) => {
  const { rpx } = useResponsiveContext();
  const [isMuted, setMuted] = useMuteState();
  const Icon = isMuted ? MutedIcon : UnmutedIcon;
  return (
    <AnyVideoAction {...button} label={isMuted ? 'Unmute' : 'Mute'} onPress={() => setMuted(!isMuted)}>
      <Icon size={rpx(19)} />
    </AnyVideoAction>
  );
});
