import { config } from '@/services/environment';

/** In layout points. The requested picture has as many pixels as these take on the screen. */
export type ImageSize = { width: number; height: number };

export const avatarThumbnail: ImageSize = { width: 30, height: 30 };
export const avatarPreview: ImageSize = { width: 60, height: 60 };
export const showThumbnail: ImageSize = { width: 50, height: 50 };
export const showCardSize: ImageSize = { width: 265, height: 440 };
export const listingThumbnail: ImageSize = { width: 440, height: 440 };

export const resizeToListingThumbnail = (url: string | null | undefined): ImageSize | undefined =>
  config.partnerImageHost && url?.includes(config.partnerImageHost) ? undefined : listingThumbnail;
