import type { OnboardingPost } from '@/api/models/search';
import { OnboardingPushPageType } from '@/domain/enums/onboardingPosts';
import { DAY, type Seeding } from './seeding';

/** Mia, the seller that new developers sign in as to try the app. */
export const PUPIL = 'cuddlepost';

export const seedLessons = ({ documents, media, at }: Seeding) => {
  const where: Pick<OnboardingPost, 'appearOnSpecificPages' | 'visibleTo'> = {
    appearOnSpecificPages: [OnboardingPushPageType.AppDiscovery, OnboardingPushPageType.AppStorefrontHome],
    visibleTo: ['Business', 'Creator'],
  };
  const posts: (OnboardingPost & { embedCode?: string })[] = [
    {
      id: 'your-first-show',
      contentType: 'video',
      title: 'Your first show',
      subtitle: '!color[#794CF5] Lesson 1 of 2',
      summary:
        '<p>Buyers come for the things and <strong>stay for you</strong>. Say hello to everybody by name, and hold each piece up close.</p>',
      buttonDelayInSeconds: 5,
      cover: media('shows/vinyl-supper.webp'),
      videoUrl: media('films/vinyl-supper.mp4'),
      videoSize: { width: 360, height: 640 },
      ...where,
    },
    {
      id: 'sell-between-shows',
      contentType: 'richText',
      title: 'Sell between shows',
      subtitle: 'Lesson 2 of 2',
      summary: '<p>A short clip keeps your store in the feed <strong>while you are off air</strong>.</p>',
      buttonDelayInSeconds: 3,
      cover: media('stores/mossandclay.webp'),
      cta: { title: 'Post a Clip', link: '/kesclip/create' },
      embedCode: [
        `<img src="${media('events/makers-market.webp')}" alt="Sellers at their stalls">`,
        '<h2>One product, ten seconds</h2><p>Begin with the thing itself, in daylight, and turn it once.</p>',
        '<h2>Attach what you show</h2><p>Up to five products travel with a clip, and buyers open them with one tap.</p>',
        '<h2>Say when you are live</h2><p>End with the day of your next show: who liked the clip will come.</p>',
      ].join(''),
      ...where,
    },
  ];
  posts.forEach(({ id, ...post }, place) => {
    documents.set(`onboardingPushes/${id}`, { ...post, startTime: at((place - posts.length) * DAY) });
    // An article can be closed only after "Read More". New developers would get stuck there, so it counts as viewed.
    const viewed = post.contentType === 'richText';
    documents.set(`stores/${PUPIL}/onboardingPushes/${id}`, { viewed, disabled: false });
  });
};
