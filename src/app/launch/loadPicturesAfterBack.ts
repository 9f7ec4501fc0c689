/**
 * Safari restores a page with Back, but has stopped loading its pictures, without an error. They would stay blurred. This
 * requests them again.
 */
const loadPictures = () => {
  for (const picture of document.images)
    if (picture.src && picture.complete && !picture.naturalWidth) picture.setAttribute('src', picture.src);
};

window.addEventListener('pageshow', ({ persisted }) => {
  // On a busy device, Safari drops some of the first requests, too.
  if (persisted) for (const delay of [0, 1000]) setTimeout(loadPictures, delay);
});

export {};
