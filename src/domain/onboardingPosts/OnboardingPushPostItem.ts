import type { OnboardingPost } from '@/api/models/search';
import { OnboardingPushContentType } from '@/domain/enums/onboardingPosts';

export const OnboardingPushTargetPage = { All: 'all', Selected: 'selected' } as const;

/** A lesson for sellers: a short video or an article. */
export interface OnboardingPushPostItem
  extends Pick<OnboardingPost, 'id' | 'cta' | 'contentType' | 'videoUrl' | 'videoSize'> {
  title: string;
  subTitle?: string;
  /** HTML. */
  summary: string;
  targetPage: (typeof OnboardingPushTargetPage)[keyof typeof OnboardingPushTargetPage];
  selectedPages: string[];
  /** The store types that see it. */
  visibleTo: string[];
  expectedWatchDurationInSeconds: number;
  coverImageUrl: string;
}

/** A store's state for one post. The document's id is the post's. */
export interface StoreOnboardingPush {
  viewed: boolean;
  disabled: boolean;
}

export const onboardingPushPostItemFromApiItem = (row: OnboardingPost): OnboardingPushPostItem => ({
  id: row.id,
  title: row.title ?? '',
  subTitle: row.subtitle,
  summary: row.summary ?? '',
  cta: row.cta,
  contentType: row.contentType,
  targetPage: row.appearOnAllScreens ? OnboardingPushTargetPage.All : OnboardingPushTargetPage.Selected,
  selectedPages: row.appearOnAllScreens ? [] : (row.appearOnSpecificPages ?? []),
  visibleTo: row.visibleTo ?? [],
  // The post can be closed after this time. Without a valid number there is no countdown.
  expectedWatchDurationInSeconds: Number.isFinite(row.buttonDelayInSeconds)
    ? Number(row.buttonDelayInSeconds)
    : 0,
  coverImageUrl: row.cover ?? '',
  ...(row.contentType === OnboardingPushContentType.video && {
    videoUrl: row.videoUrl,
    videoSize: row.videoSize,
  }),
});

export const isPostFor = (post: OnboardingPushPostItem, pageType: string, storeType: string) =>
  (post.targetPage === OnboardingPushTargetPage.All || post.selectedPages.includes(pageType)) &&
  post.visibleTo.includes(storeType);
