import { isDeepStrictEqual } from 'node:util';
import type { Locator } from 'playwright-core';
import { until } from './until';

type Place = Awaited<ReturnType<Locator['boundingBox']>>;

/** Waits until the element has stopped moving, and resolves to its bounding box. */
export const restingPlace = (thing: Locator) => {
  let last: Place = null;
  let movedAt = 0;
  return until(`${thing} to stop moving`, async () => {
    const now = await thing.boundingBox();
    if (!isDeepStrictEqual(now, last)) movedAt = Date.now();
    last = now;
    // A list stores its scroll position only 0.1 s after it has stopped.
    return now && Date.now() - movedAt > 200 ? now : undefined;
  });
};

/** Waits until the element is at `place`: a list restores its scroll position only a moment after its page is back. */
export const waitUntilAt = (thing: Locator, place: Place) =>
  until(`${thing} to be at ${JSON.stringify(place)}`, async () =>
    isDeepStrictEqual(await thing.boundingBox(), place) ? true : undefined,
  );

/** Presses a tile of a list once it has stopped moving: while its page slides in, the press could hit the next tile. */
export const pressTile = async (tile: Locator) => {
  await restingPlace(tile);
  await tile.click();
};
