import { act, createElement, type ReactNode } from 'react';
import { Image } from './Image';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void; unmount(): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a blurred placeholder leaves nothing in memory after its picture has gone', async () => {
  const kept = new Set<string>();
  URL.createObjectURL = () => {
    const url = `blob:${kept.size}`;
    kept.add(url);
    return url;
  };
  URL.revokeObjectURL = (url) => void kept.delete(url);
  Object.assign(globalThis, { ImageData: class {} });
  Object.assign(HTMLCanvasElement.prototype, {
    getContext: () => ({
      createImageData: () => ({ data: new Uint8ClampedArray(32 * 32 * 4) }),
      putImageData() {},
      scale() {},
      drawImage() {},
    }),
    toBlob: (done: (blob: Blob) => void) => done(new Blob()),
    toDataURL: () => 'data:image/png;base64,AA',
  });
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  const placeholder = { blurhash: 'UPEVZtoL00WVt7j[WBj[~qj[ayj[M{ayt7fQ' };
  await act(async () => root.render(createElement(Image, { source: 'https://a.test/b.jpg', placeholder })));
  expect(place.querySelectorAll('img[src^="data:"], img[src^="blob:"]')).toHaveLength(1);
  await act(async () => root.unmount());
  expect(kept.size).toBe(0);
});
