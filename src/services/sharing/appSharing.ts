import type { ShareResult } from './ShareResult';

/** What one of the apps takes. */
export interface AppPost {
  /** A picture or film: its file, or all of it as a data URI. */
  url?: string;
  type?: string;
  backgroundVideo?: string;
  /** Where the story leads. */
  attributionURL?: string;
  /** The app's own id at the network. */
  appId?: string;
}
export type SocialApp = 'instagram' | 'instagramStories' | 'facebook' | 'facebookStories';

export interface AppSharing {
  /** On Android. */
  isPackageInstalled(name: string): Promise<boolean>;
  post(app: SocialApp, post: AppPost): Promise<ShareResult>;
}

/** A browser posts into no app. */
export const appSharing: AppSharing | null = null;
