import { memo } from 'react';
import { Circle } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useHasPage } from '@/components/navigation/useHasPage';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { isAnyVideoShareable } from '@/domain/anyVideo/anyVideoRights';
import { AnyVideoAction, type AnyVideoActionButtonProps } from '@/flows/videos/overlay/AnyVideoActionButton';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { iconGround } from './iconGround';
import { useShareAnyVideo } from './useShareAnyVideo';

const ShareGlyph = drawIcon({
  grid: [50, 50],
  size: [50, 50],
  fill: 'white',
  shapes: (color) => (
    <>
      <Circle cx={25} cy={25} r={25} fill="black" fillOpacity={0.3} />
      <LinePath
        d="M25 28.5V16M20.5 20 25 15.5l4.5 4.5M20 24h-1.5A1.5 1.5 0 0 0 17 25.5v7a1.5 1.5 0 0 0 1.5 1.5h13a1.5 1.5 0 0 0 1.5-1.5v-7a1.5 1.5 0 0 0-1.5-1.5H30"
        color={color}
        width={2}
      />
    </>
  ),
});

export const ShareAction = memo(({ video, ...button }: AnyVideoActionButtonProps & { video: AnyVideo }) => {
  const { rpx } = useResponsiveContext();
  const hasPage = useHasPage();
  const share = useShareAnyVideo(video);
  if (!isAnyVideoShareable(video) || !hasPage('_share')) return null;
  return (
    <AnyVideoAction
      label="Share"
      bgColor={iconGround.light}
      {...button}
      onPress={() => void share().catch(onErrorIgnore)}
    >
      <ShareGlyph size={rpx(50)} />
    </AnyVideoAction>
  );
});
