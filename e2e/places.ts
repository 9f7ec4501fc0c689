import { isDeepStrictEqual } from 'node:util';
import type { Locator } from 'playwright-core';
import { until } from './until';

type Place = Awaited<ReturnType<Locator['boundingBox']>>;

/** Where it stands once nothing moves it any more. */
export const restingPlace = (thing: Locator) => {
  let last: Place = null;
  return until(`${thing} to rest`, async () => {
    const now = await thing.boundingBox();
    const rests = now && isDeepStrictEqual(now, last);
    last = now;
    return rests ? now : undefined;
  });
};

/** Waits until it stands in this place: a list finds the old one a moment after its page has come back. */
export const standsAt = (thing: Locator, place: Place) =>
  until(`${thing} at ${JSON.stringify(place)}`, async () =>
    isDeepStrictEqual(await thing.boundingBox(), place) ? true : undefined,
  );
