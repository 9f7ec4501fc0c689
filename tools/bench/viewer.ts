import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Browser } from 'playwright-core';

declare const probe: { frames: number; components: number; countsComponents: boolean };

/** Opens a page of a phone's size, signs a user in, and returns functions that measure the page. */
export const openViewer = async (browser: Browser, address: string, customToken: string) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript({ path: join(__dirname, 'probe.js') });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });

  const listeners = new Set<number>();
  page.on('websocket', (socket) => {
    if (!socket.url().endsWith('/live')) return;
    listeners.clear(); // The previous socket's listeners have ended with it.
    socket.on('framesent', ({ payload }) => {
      const { operation, question } = JSON.parse(String(payload));
      if (operation.startsWith('listenTo')) listeners.add(question.listener);
      if (operation === 'stopListening') listeners.delete(question.listener);
    });
  });
  const open = (path: string) => page.goto(address + path);
  await open('/discovery');
  await page.waitForFunction(() => 'cloud' in globalThis);
  await page.evaluate(async (token) => void (await cloud.auth.signInWithCustomToken(token)), customToken);

  const read = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    const metric = (wanted: string) => metrics.find(({ name }) => name === wanted)?.value ?? Number.NaN;
    return { metric, frames: await page.evaluate(() => probe.frames) };
  };

  return {
    page,
    open,
    /** What the main thread does per second while `work` runs. `share` and `script` are percentages of its time. */
    perSecond: async (work: () => Promise<unknown>) => {
      const before = await read();
      await work();
      const after = await read();
      const grown = (name: string) => after.metric(name) - before.metric(name);
      const seconds = grown('Timestamp');
      return {
        share: (100 * grown('TaskDuration')) / seconds,
        script: (100 * grown('ScriptDuration')) / seconds,
        layouts: grown('LayoutCount') / seconds,
        frames: (after.frames - before.frames) / seconds,
      };
    },
    /** How many components render while `work` runs. Counting takes time, so it is off while shares are measured. */
    componentsDrawn: async (work: () => Promise<unknown>) => {
      await page.evaluate(() => void Object.assign(probe, { components: 0, countsComponents: true }));
      await work();
      return page.evaluate(() => Object.assign(probe, { countsComponents: false }).components);
    },
    /** What the page still holds after a garbage collection. Nodes outside the document count too. */
    holdings: async () => {
      // Several rounds, as each may free objects that have kept other objects alive until then.
      for (let round = 0; round < 3; round++) {
        await devTools.send('HeapProfiler.collectGarbage');
        await sleep(200);
      }
      const { metric } = await read();
      return {
        'heap (MB)': Math.round(metric('JSHeapUsedSize') / 1e5) / 10,
        nodes: metric('Nodes'),
        videos: await page.evaluate(() => document.querySelectorAll('video').length),
        listeners: listeners.size,
      };
    },
  };
};
export type Viewer = Awaited<ReturnType<typeof openViewer>>;
