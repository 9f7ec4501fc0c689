import { settledPage } from './settledPage';

it.each([
  { on: 'a page', position: 2, page: 2 },
  { on: 'the way, where a finger may still turn back', position: 0.85, page: undefined },
  { on: 'the last stretch before the next page', position: 0.91, page: 1 },
  { on: 'what a list gives way beyond its end', position: 3.4, page: undefined },
  { on: 'the place of a page that is not there yet', position: 4, page: undefined },
  { on: 'nothing, as the list is empty', position: 0, count: 0, page: undefined },
])('a list that stands on $on plays $page', ({ position, count = 4, page }) => {
  expect(settledPage(position, count)).toBe(page);
});
