import './loadPicturesAfterBack';

test('after Back, only pictures that Safari stopped loading are requested again', () => {
  jest.useFakeTimers();
  const requested: string[] = [];
  const addPicture = (src: string, state: { complete: boolean; naturalWidth: number }) => {
    const picture = document.body.appendChild(Object.assign(document.createElement('img'), { src }));
    for (const [name, value] of Object.entries(state)) Object.defineProperty(picture, name, { value });
    picture.setAttribute = (_, url) => requested.push(url);
  };
  addPicture('http://shop.test/stopped.webp', { complete: true, naturalWidth: 0 });
  addPicture('http://shop.test/loaded.webp', { complete: true, naturalWidth: 440 });
  addPicture('http://shop.test/below.webp', { complete: false, naturalWidth: 0 });
  const show = (persisted: boolean) =>
    window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted }));
  show(false);
  jest.advanceTimersByTime(500);
  expect(requested).toEqual([]);
  show(true);
  jest.advanceTimersByTime(500);
  expect(requested).toEqual(['http://shop.test/stopped.webp']);
});
