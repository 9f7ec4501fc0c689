import { appFileUrl } from '@/domain/appFileUrl';

/** What a store shows until its seller has made a reel. */
export const defaultStoreReelVideo = appFileUrl('default-store-reel.mp4');
export const defaultStoreReelCover = appFileUrl('default-store-reel.jpg');
