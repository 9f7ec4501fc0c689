const loaded = new WeakSet<EventTarget>();
document.addEventListener('load', ({ target }) => target && loaded.add(target), true);

/**
 * Safari restores a page with Back, but has stopped loading its pictures, without an error. They would stay blurred. This
 * requests them again. Pictures that are still loading, as in Chromium, or that wait to be scrolled to are not `complete`.
 */
window.addEventListener('pageshow', ({ persisted }) => {
  if (!persisted) return;
  for (const picture of document.images) {
    const { src, complete } = picture;
    if (!src || !complete || loaded.has(picture)) continue;
    // Safari ignores the same URL, unless the picture had none in between.
    picture.removeAttribute('src');
    picture.src = src;
  }
});

export {};
