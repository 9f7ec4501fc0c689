import { act, createElement, type ReactNode } from 'react';
import { PageMeta } from './PageMeta';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');

const mockScreen = { isFocused: true };
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockScreen.isFocused }));
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('the focused page sets the title of the browser tab and the meta tags, each only once', () => {
  document.head.innerHTML = '<title>before</title><meta name="description" content="old">';
  const root = createRoot(document.createElement('div'));
  const show = (title?: string, description?: string) =>
    act(() => root.render(createElement(PageMeta, { title, description })));
  const entries = () =>
    [...document.querySelectorAll('meta')].map(
      (meta) => `${meta.name || meta.getAttribute('property')}: ${meta.content}`,
    );

  show('Shoes', 'All shoes');
  show('Hats');
  expect(document.title).toBe('Hats');
  expect(entries().sort()).toEqual([
    'description: All shoes',
    'og:description: All shoes',
    'og:title: Hats',
    'title: Hats',
    'twitter:description: All shoes',
    'twitter:title: Hats',
  ]);
  mockScreen.isFocused = false;
  show('Covered');
  expect(document.title).toBe('Hats');
});
