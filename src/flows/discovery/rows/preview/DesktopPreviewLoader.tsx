import { useEffect } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';
import { useDiscoveryContentLoader } from '@/flows/discovery/rows/loaders/useDiscoveryContentLoader';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { loadEmbeddedShowRoom } from './loadEmbeddedShowRoom';
import { usePreviewHeight } from './usePreviewHeight';

/** Reserves the preview's space, so that the rows below don't move, and starts to load its code. */
export const DesktopPreviewLoader = ({ containerWidth: width }: { containerWidth: number }) => {
  const { rpx } = useResponsiveContext();
  const { bgColor, fgColor } = useDiscoveryContentLoader();
  const height = usePreviewHeight();
  useEffect(() => {
    loadEmbeddedShowRoom().catch(onErrorIgnore);
  }, []);
  return (
    <ShimmerDrawing
      key={width}
      width={width}
      height={height}
      shapes={[{ x: 0, y: 0, width, height, radius: 0 }]}
      bgColor={bgColor}
      fgColor={fgColor}
      style={{ marginBottom: rpx(15) }}
    />
  );
};
