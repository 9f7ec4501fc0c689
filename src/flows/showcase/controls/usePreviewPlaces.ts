import { useState } from 'react';
import type { LayoutChangeEvent, ViewStyle } from 'react-native';
import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useFloatingControlsLayout } from '@/flows/showcase/context/useFloatingControlsLayout';

interface PreviewPlaces {
  onBannerLayout?: (event: LayoutChangeEvent) => void;
  comments?: ViewStyle;
  rightSection?: ViewStyle;
}

/** The newest product, the round button beside it and a gap, in design units. */
const RIGHT_SECTION = 170;

/**
 * A preview may be half as high as a window. There the comments get only the room under the show's banner, and the
 * right section stands beside the column of buttons, which may reach down to the lower edge.
 */
export const usePreviewPlaces = (): PreviewPlaces => {
  const { rpx } = useResponsiveContext();
  const { edgePadding, isShowRightSection } = useFloatingControlsLayout();
  const [bannerEnd, setBannerEnd] = useState(0);
  if (!useIsCurrentShowNested() || !isShowRightSection) return {};
  const right = edgePadding.right + rpx(66);
  return {
    onBannerLayout: ({ nativeEvent: { layout } }) => setBannerEnd(layout.y + layout.height),
    comments: { top: bannerEnd + rpx(8), right: right + rpx(RIGHT_SECTION), justifyContent: 'flex-end' },
    rightSection: { right },
  };
};
