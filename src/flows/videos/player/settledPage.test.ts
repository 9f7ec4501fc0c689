import { settledPage } from './settledPage';

it.each([
  { on: 'that rests on a page', position: 2, page: 2 },
  { on: 'between two pages', position: 0.85, page: undefined },
  { on: 'close to the next page', position: 0.91, page: 1 },
  { on: 'pulled beyond its end', position: 3.4, page: undefined },
  { on: 'at a page that has not loaded yet', position: 4, page: undefined },
  { on: 'without pages', position: 0, count: 0, page: undefined },
])('the settled page of a list $on is $page', ({ position, count = 4, page }) => {
  expect(settledPage(position, count)).toBe(page);
});
