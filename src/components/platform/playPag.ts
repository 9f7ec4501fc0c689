import { PAGInit } from 'libpag';
import { memoize } from '@/services/async/memoize';

const startEngine = memoize(() => PAGInit({ locateFile: () => require('libpag/lib/libpag.wasm') }));

interface Playback {
  url: string;
  repeatCount: number;
  /** Aborting it ends the playback and frees its memory, which is never garbage-collected. */
  signal: AbortSignal;
}

/** Only for browsers. The module is large: load it with `import()`. Resolves when the first frame is drawn. */
export const playPag = async (canvas: HTMLCanvasElement, { url, repeatCount, signal }: Playback) => {
  const [pag, response] = await Promise.all([startEngine(), fetch(url, { signal })]);
  if (!response.ok) throw new Error(`The animation could not be loaded: ${response.status}`);
  const file = await pag.PAGFile.load(await response.arrayBuffer());
  const view = await pag.PAGView.init(file, canvas);
  const stop = () => {
    view?.destroy();
    file.destroy();
  };
  if (signal.aborted) return stop();
  signal.addEventListener('abort', stop);
  if (!view) throw new Error('The animation could not be drawn.');
  view.setRepeatCount(repeatCount);
  await view.play();
};
