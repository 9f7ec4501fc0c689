import { currentRouteFromState } from './currentRouteFromState';

const shop = { name: 'shop' };
const home = { name: 'home', state: { index: 1, routes: [{ name: 'discovery' }, shop] } };

test.each([
  ['an open tab', { index: 0, routes: [home] }, ['home/shop', shop]],
  ['a state without indexes', { routes: [home, { name: 'search' }] }, ['home/shop', shop]],
  ['a page whose tabs are not open yet', { routes: [{ name: 'home', state: {} }] }, ['home/init', undefined]],
  ['a missing state', undefined, ['init', undefined]],
])('returns the innermost route of %s', (_, state, expected) => {
  expect(currentRouteFromState('', state)).toEqual(expected);
});
