import type { CreateAppSellerApplicationRequestV3 } from '@/api/models/users';

export type SocialNetwork = keyof CreateAppSellerApplicationRequestV3['socialAccounts'];

export const kSocialMediaOptions: { label: string; value: SocialNetwork; placeholder: string }[] = [
  { label: 'Instagram', value: 'instagramUrl', placeholder: 'Instagram user name' },
  { label: 'TikTok', value: 'tiktokUrl', placeholder: 'TikTok user name' },
  { label: 'Youtube', value: 'youtubeUrl', placeholder: 'Youtube user name' },
  { label: 'Facebook', value: 'facebookUrl', placeholder: 'Facebook user name' },
  { label: 'Lemon8', value: 'lemon8Url', placeholder: 'Lemon8 user name' },
  { label: 'Snapchat', value: 'snapchatUrl', placeholder: 'Snapchat user name' },
  { label: 'Twitter', value: 'twitterUrl', placeholder: 'Twitter user name' },
];

const profilesAt: Record<SocialNetwork, string> = {
  instagramUrl: 'https://www.instagram.com/',
  tiktokUrl: 'https://www.tiktok.com/@',
  youtubeUrl: 'https://www.youtube.com/@',
  facebookUrl: 'https://www.facebook.com/',
  lemon8Url: 'https://www.lemon8-app.com/',
  snapchatUrl: 'https://www.snapchat.com/add/',
  twitterUrl: 'https://twitter.com/',
};

export const socialAccountUrlFromHandle = (network: SocialNetwork, handle: string) =>
  profilesAt[network] + handle;
