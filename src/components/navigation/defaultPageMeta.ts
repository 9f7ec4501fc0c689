export const kDefaultPageTitle = 'Zezozoredaz - Shop & Sell - Latest trends in Fashion & Collectibles';
export const kDefaultPageDescription =
  'Zezozoredaz is a turnkey creator commerce platform where creators sell their favorite items to their followers through e.commerce, video clips and live-streamed shows.';

export const defaultPageMeta = { title: kDefaultPageTitle, description: kDefaultPageDescription };
