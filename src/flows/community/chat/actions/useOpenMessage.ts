import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { type ChatMessage, ChatMessageType } from '@/domain/chat/ChatMessage';
import { isDisplayable } from '@/domain/chat/isDisplayable';
import { getImageAddress, getVideoAddress } from '@/domain/chat/messageContent';
import { usePreviewImage } from '@/flows/pdp/images/usePreviewImage';
import { usePersistFn } from '@/services/async/usePersistFn';
import { snapshotToDataWithId } from '@/services/cloud';
import { rawListingToClientListing } from '@/services/converters/listings';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { storePublicListingQuery } from '@/services/listings/storePublicListingQuery';

/** Opens what a message points to: the order, the product, the picture or the video. */
export const useOpenMessage = () => {
  const navigation = useRootNavigation();
  const previewImage = usePreviewImage();

  const openListing = async (storeId: string, listingId: string) => {
    const snapshot = await storePublicListingQuery(storeId, listingId).get();
    if (!snapshot.exists) return showAlert('Sorry, this product does not exist');
    const listing = rawListingToClientListing(snapshotToDataWithId(snapshot));
    navigation.navigate('storeListingDetail', { storeId, listingId: snapshot.id, listing });
  };

  return usePersistFn((message: ChatMessage) => {
    if (!isDisplayable(message)) return;
    switch (message.type) {
      case ChatMessageType.Order: {
        const { orderId } = message.content;
        if (orderId) navigation.navigate('ordersFlow', { screen: 'orderDetail', params: { orderId } });
        return;
      }
      case ChatMessageType.Product: {
        const { storeId, id } = message.content;
        if (storeId && id) openListing(storeId, id).catch(onErrorAlert);
        return;
      }
      case ChatMessageType.Picture: {
        const address = getImageAddress(message);
        if (address) previewImage({ imageUrls: [address] });
        return;
      }
      case ChatMessageType.Video: {
        const url = getVideoAddress(message);
        const onClose = () => navigation.goBack();
        if (url) navigation.navigate('_mediaPreview', { type: 'video', url, resizeMode: 'contain', onClose });
      }
    }
  });
};
