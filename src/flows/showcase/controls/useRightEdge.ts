import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsLandscape } from '@/components/layout/useIsLandscape';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { kActionButtonSize } from '@/flows/showcase/auction/ActionButton';
import { useFloatingControlsLayout } from '@/flows/showcase/context/useFloatingControlsLayout';

/** The space for the newest product, with the link to the other products and a gap, in design units. */
const PRODUCT = { width: 120, height: 180 };

/**
 * Divides the room's right edge. On a phone in portrait mode the newest product is below the column of buttons,
 * elsewhere beside it. On a phone in landscape mode it reaches up to the title.
 */
export const useRightEdge = () => {
  const { rpx, isMobile } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const isNested = useIsCurrentShowNested();
  const isLandscape = useIsLandscape();
  const edge = useFloatingControlsLayout().edgePadding;
  const isUpright = isMobile && !isLandscape;
  const right = insets.right + rpx(isNested ? 70 : 20);
  const bottom = edge.bottom + (isMobile ? kActionButtonSize + rpx(isUpright ? PRODUCT.height : 8) : 20);
  const productRight = isUpright ? edge.right : right + rpx(56);
  const besideProduct = productRight + rpx(PRODUCT.width);
  return {
    buttons: { top: insets.top + rpx(20), right, bottom },
    product: { right: productRight, bottom },
    titleRight: isMobile && isLandscape ? besideProduct : right + rpx(60),
    commentsRight: isMobile ? edge.right : besideProduct,
  };
};
