import type { ShowEvent } from './ShowEvent';

/** As the market puts it forward. */
export type FeaturedEvent = ShowEvent & { isLive: boolean };
