import { getShopifyClipInfo } from '@/services/videos/clipsApi';
import { LinkedVideo } from './LinkedVideo';
import { type ClipAddress, loadLinkedClip } from './loadLinkedClip';

const ShopifyVideoClipPageContent = (address: ClipAddress) => (
  <LinkedVideo
    embedded
    backgroundColor="rgba(10, 10, 10, 0.75)"
    name={`${address.sellerId}/${address.clipId}`}
    load={() => loadLinkedClip(getShopifyClipInfo, address, 'Clip does not exist')}
  />
);
export default ShopifyVideoClipPageContent;
