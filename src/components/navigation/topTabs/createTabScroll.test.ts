import { createTabScroll } from './createTabScroll';

test.each([
  [
    'a swipe shows the next tab once it fills half of the page',
    undefined,
    [0.2, 0.4, 0.6, 0.9, 1],
    [0, 0, 1, 1, 1],
  ],
  ['a swipe that turns back stays', undefined, [0.3, 0.45, 0.2, 0], [0, 0, 0, 0]],
  ['a pressed tab stays shown while the pages between pass', 2, [0.1, 0.8, 1.4, 2, 2.02], [2, 2, 2, 2, 2]],
  ['a hand may stop the way to a pressed tab', 2, [0.5, 1.2, 1.1, 0.7, 0.3], [2, 2, 1, 1, 0]],
])('%s', (_, pressed, places, shown) => {
  const scroll = createTabScroll();
  if (pressed !== undefined) scroll.leadTo(pressed);
  expect(places.map(scroll.tabAt)).toEqual(shown);
});
