import { appFileAddress } from '@/domain/appFileAddress';

/** What a store shows until its seller has made a reel. */
export const defaultStoreReelVideo = appFileAddress('default-store-reel.mp4');
export const defaultStoreReelCover = appFileAddress('default-store-reel.jpg');
