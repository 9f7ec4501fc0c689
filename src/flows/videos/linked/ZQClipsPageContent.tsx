import { getZQClipInfo } from '@/services/videos/clipsApi';
import { LinkedVideo } from './LinkedVideo';
import { type ClipAddress, loadLinkedClip } from './loadLinkedClip';

const ZQClipsPageContent = (address: ClipAddress) => (
  <LinkedVideo
    embedded
    backgroundColor="rgba(10, 10, 10, 0.75)"
    name={`${address.sellerId}/${address.clipId}`}
    load={() => loadLinkedClip(getZQClipInfo, address, 'Clip does not exist')}
  />
);
export default ZQClipsPageContent;
