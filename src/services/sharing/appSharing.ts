import type { ShareResult } from './ShareResult';

/** The content of a post for one of the social apps. */
export interface AppPost {
  /** A picture or video, as a file URL or a data URI. */
  url?: string;
  type?: string;
  backgroundVideo?: string;
  /** The link that the story leads to. */
  attributionURL?: string;
  /** This app's id at the social network. */
  appId?: string;
}
export type SocialApp = 'instagram' | 'instagramStories' | 'facebook' | 'facebookStories';

export interface AppSharing {
  /** Android only. */
  isPackageInstalled(name: string): Promise<boolean>;
  post(app: SocialApp, post: AppPost): Promise<ShareResult>;
}

/** Null: a browser can't post to other apps. */
export const appSharing: AppSharing | null = null;
