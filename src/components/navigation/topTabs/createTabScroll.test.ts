import { createTabScroll } from './createTabScroll';

test.each([
  [
    'a swipe selects the next tab once that fills half of the page',
    undefined,
    [0.2, 0.4, 0.6, 0.9, 1],
    [0, 0, 1, 1, 1],
  ],
  ['a swipe that turns back keeps the current tab', undefined, [0.3, 0.45, 0.2, 0], [0, 0, 0, 0]],
  [
    'a pressed tab stays selected while the pages in between scroll past',
    2,
    [0.1, 0.8, 1.4, 2, 2.02],
    [2, 2, 2, 2, 2],
  ],
  ['a swipe can interrupt the scrolling to a pressed tab', 2, [0.5, 1.2, 1.1, 0.7, 0.3], [2, 2, 1, 1, 0]],
])('%s', (_, pressed, places, shown) => {
  const scroll = createTabScroll();
  if (pressed !== undefined) scroll.startScroll(pressed);
  expect(places.map(scroll.tabAt)).toEqual(shown);
});
