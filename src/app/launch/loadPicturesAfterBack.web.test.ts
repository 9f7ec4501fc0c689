import './loadPicturesAfterBack';

test('after Back, only pictures that Safari stopped loading are requested again', () => {
  const addPicture = (src: string, complete: boolean) => {
    const picture = document.body.appendChild(Object.assign(document.createElement('img'), { src }));
    Object.defineProperty(picture, 'complete', { value: complete });
    return picture;
  };
  const stopped = addPicture('http://shop.test/stopped.webp', true);
  addPicture('http://shop.test/loaded.webp', true).dispatchEvent(new Event('load'));
  addPicture('http://shop.test/below.webp', false);
  const changes = new MutationObserver(() => {});
  changes.observe(document.body, { subtree: true, attributeFilter: ['src'] });
  const show = (persisted: boolean) => {
    window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted }));
    return new Set(changes.takeRecords().map(({ target }) => target));
  };
  expect(show(false)).toEqual(new Set());
  expect(show(true)).toEqual(new Set([stopped]));
  expect(stopped.src).toBe('http://shop.test/stopped.webp');
});
