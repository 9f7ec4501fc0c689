import { act, createElement, type ReactNode } from 'react';
import { KesImage } from './KesImage';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a picture does not load again when the page around it is covered or comes back', async () => {
  const page = document.createElement('div');
  const root = createRoot(page);
  const draw = async (animatedImageEnabled: boolean) => {
    const picture = createElement(KesImage, { uri: 'https://pictures.test/mug.jpg', animatedImageEnabled });
    await act(async () => root.render(picture));
    return page.querySelector('img');
  };
  const before = await draw(true);
  expect(before).not.toBeNull();
  expect(await draw(false)).toBe(before);
});
