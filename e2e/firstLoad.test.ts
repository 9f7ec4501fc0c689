import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { startServer } from '@backend/server/server';
import type { Page, Response } from 'playwright-core';
import { walk } from './walk';

// These budgets don't depend on the number of pages, so never raise them. If one is exceeded, code that is needed only
// later has got into the first scripts: load it by `import()`. `rsbuild build --source-map` shows which code it is.

/** Records the scripts that the page loads from now on. The returned function adds up their gzipped sizes. */
const watchScripts = (page: Page) => {
  const scripts: Response[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response);
  });
  return async () => {
    const sizes = await Promise.all(scripts.map(async (script) => gzipSync(await script.body()).length));
    const bytes = sizes.reduce((sum, size) => sum + size, 0);
    const list = sizes.map((size, index) => `${size} ${scripts[index]?.url()}`).join('\n');
    return { files: sizes.length, bytes, report: `${bytes} bytes in ${sizes.length} files:\n${list}` };
  };
};

walk('the first page loads at most 500 kB of script in at most six files', async ({ person }) => {
  const { page, open } = await person('Visitor');
  const measure = watchScripts(page);
  await open('/');
  await page.getByRole('button', { name: 'Unmute' }).first().waitFor();
  const { files, bytes, report } = await measure();
  console.log(report);
  assert.ok(bytes <= 500_000 && files <= 6, report);
});

walk('a shared show starts playing after loading at most 680 kB of script', async ({ person }) => {
  const { page, open } = await person('Visitor');
  const measure = watchScripts(page);
  await open('/live_show_kiln-opening');
  await page.waitForFunction(() =>
    [...document.querySelectorAll('video')].some((video) => video.srcObject && video.currentTime > 0),
  );
  const { bytes, report } = await measure();
  console.log(report);
  assert.ok(bytes <= 680_000, report);
});

walk(
  'the customers’ build shows its first page without waiting for other hosts, with at most 670 kB of script',
  async ({ person }) => {
    assert.ok(existsSync('dist-customers'), 'This build is missing: make it with `npm test -- customers`.');
    const { page } = await person('Customer');
    const measure = watchScripts(page);
    await page.route(/^https:/, () => {});
    await page.routeWebSocket(/^wss:/, () => {});
    const { address, close } = await startServer({ port: 0, web: 'dist-customers' });
    try {
      // Open the feed, because other pages begin to load their own code while the tabs appear.
      await page.goto(address);
      await page.getByRole('tab', { name: 'Discover' }).waitFor();
      const { bytes, report } = await measure();
      console.log(report);
      assert.ok(bytes <= 670_000, report);
    } finally {
      await close();
    }
  },
);
