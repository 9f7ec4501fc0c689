import { defaultPageMeta } from '@/components/navigation/defaultPageMeta';
import type { PageMetaProps } from '@/components/navigation/PageMeta';
import type { RouteName } from '@/components/navigation/routes';

/**
 * Titles and descriptions for browsers and search engines. A page without an entry keeps those of the previous page.
 */
export const pageMeta: Partial<Record<RouteName, PageMetaProps>> = {
  home: defaultPageMeta,
  me: defaultPageMeta,
  storefront: defaultPageMeta,
  messages: defaultPageMeta,
  search: {
    title: 'Search your favorite creators, shop their favorite fashion, toys and collectibles',
    description:
      'Want to shop what your favorite creator is wearing or using, browse millions of items from thousands of creators. Swipe-up, discover, have fun while shopping and connecting.',
  },
  becomeASeller: {
    title: 'Monetize your social following with our managed creator commerce platform',
    description:
      'Start selling curated items from a 100,000+ items catalog of viral products to your followers today. We manage everything from sourcing, customer service and returns.',
  },
};
