import { act, createElement, type ReactNode, type RefObject, useRef } from 'react';
import type { View } from 'react-native';
import { useDialogName } from './useDialogName';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const Dialog = ({ title }: { title: string }) => {
  const box = useRef<Element>(null);
  useDialogName(box as unknown as RefObject<View>);
  return createElement('div', { ref: box }, createElement('h1', null, title));
};

test('a dialog has its title as its accessible name, also after the title has changed', async () => {
  const page = document.createElement('div');
  const root = createRoot(page);
  for (const title of ['Loading', 'Add Payment']) {
    await act(async () => root.render(createElement(Dialog, { title })));
    expect(page.firstElementChild?.getAttribute('aria-label')).toBe(title);
  }
});
