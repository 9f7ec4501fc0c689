import { useMemo } from 'react';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import { SharingTarget } from '@/domain/sharing/SharingTarget';
import { showInfo } from '@/domain/show/showInfo';
import { sharingTexts } from './sharingTexts';

interface Pictures {
  background?: string;
  avatar?: string;
}

const picturesOfVideo = (video: AnyVideo): Pictures => ({
  background: video.gifURL || anyVideoInfo(video).defaultListingImage,
  avatar: video.author?.avatar,
});

const picturesOf = (target: SharingTarget): Pictures => {
  if (target.type === 'profile') return { background: target.profile.avatar, avatar: target.profile.avatar };
  if (target.type === 'review') return picturesOfVideo(target.message);
  if (target.type === 'kesclip') return picturesOfVideo(target.video);
  const show = SharingTarget.getCurrentShow(target);
  if (!show) return {};
  const { background, avatar } = showInfo(show);
  return { background, avatar: target.type === 'eventTicket' ? undefined : avatar };
};

/** What the shared image shows. An image in `asset` replaces the target's own one. */
export const useSharingElements = (target: SharingTarget, asset?: ShareAsset) =>
  useMemo(() => {
    const { background, avatar } = picturesOf(target);
    const { message, caption: text = message } = sharingTexts(target);
    return { image: asset?.type === 'image' ? asset.uri : background, text, avatar };
  }, [target, asset]);
