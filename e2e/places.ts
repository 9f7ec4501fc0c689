import { isDeepStrictEqual } from 'node:util';
import type { Locator } from 'playwright-core';
import { until } from './until';

type Place = Awaited<ReturnType<Locator['boundingBox']>>;

/** Where it stands once nothing moves it any more. */
export const restingPlace = (thing: Locator) => {
  let last: Place = null;
  let movedAt = 0;
  return until(`${thing} to rest`, async () => {
    const now = await thing.boundingBox();
    if (!isDeepStrictEqual(now, last)) movedAt = Date.now();
    last = now;
    // A list takes note of its place only 0.1 s after its last move.
    return now && Date.now() - movedAt > 200 ? now : undefined;
  });
};

/** Waits until it stands in this place: a list finds the old one a moment after its page has come back. */
export const standsAt = (thing: Locator, place: Place) =>
  until(`${thing} at ${JSON.stringify(place)}`, async () =>
    isDeepStrictEqual(await thing.boundingBox(), place) ? true : undefined,
  );

/** One of several alike: while its page slides in, the next one may come under the finger. */
export const pressTile = async (tile: Locator) => {
  await restingPlace(tile);
  await tile.click();
};
