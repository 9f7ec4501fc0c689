/*
 * Connects a video to the product strip: `anyVideoInfo` supplies the listings,
 * `useOpenVideoProduct` the action for a press, and `useOnPromise` wraps that action before the
 * strip gets it. Only order videos pass a `variantId`, so for other kinds the strip gets
 * `undefined`.
 */
import { useOnPromise } from '@/components/actions/useOnPromise';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { isOrderVideo } from '@/domain/anyVideo/anyVideoRights';
import { ProductStrip, type ProductStripStyles } from './ProductStrip';
import { useOpenVideoProduct } from './useOpenVideoProduct';

/** The video's products, each of which opens its page. */
export const AnyVideoProducts = ({ video, ...styles }: ProductStripStyles & { video: AnyVideo }) => {
  const { onPromise: open } = useOnPromise(useOpenVideoProduct(video));
  return (
    <ProductStrip
      {...styles}
      listings={anyVideoInfo(video).listings}
      variantId={isOrderVideo(video) ? video.variantId : undefined}
      onPress={open}
    />
  );
};
