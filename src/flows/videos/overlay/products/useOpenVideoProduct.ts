import { Linking } from 'react-native';
import { useNavigateToProductItem } from '@/appComponents/listings/useNavigateToProductItem';
import { type AnyVideo, AnyVideoType, ClipFileType, type VideoListing } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { isKesClipVideo } from '@/domain/anyVideo/anyVideoRights';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { requireWebAddress } from '@/services/linking/requireWebAddress';

/** The product's URL in an external shop, if it is sold there. */
const outsideAddress = (video: AnyVideo, { shopifyProductInfo, zqProductUrl }: VideoListing) => {
  if (!isKesClipVideo(video)) return undefined;
  if (video.fileType === ClipFileType.ShopifyClips) return shopifyProductInfo?.productUrl;
  return video.fileType === ClipFileType.zqClips ? zqProductUrl : undefined;
};

/** Opens a product of a video: in its external shop, or else on its own page in the app. */
export const useOpenVideoProduct = (video: AnyVideo) => {
  const openProductItem = useNavigateToProductItem();
  return async (listing: VideoListing) => {
    const address = outsideAddress(video, listing);
    if (address) return Linking.openURL(requireWebAddress(address));
    const { sellerId, listingScene } = anyVideoInfo(video);
    if (!sellerId) return;
    if (video.type === AnyVideoType.Review) AnalyticEvents.default.orderReviewProductPressed();
    await openProductItem(
      { ...listing, listingId: listing.id, sellerId },
      {
        scene: listingScene,
        showSellerInfo: true,
        redirectToStorefrontWhenPossible: isKesClipVideo(video),
      },
    );
  };
};
