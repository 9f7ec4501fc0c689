import type { ShowEvent } from './ShowEvent';

/** An event as listed among the featured events. */
export type FeaturedEvent = ShowEvent & { isLive: boolean };
