import assert from 'node:assert/strict';
import { gzipSync } from 'node:zlib';
import type { Response } from 'playwright-core';
import { walk } from './walk';

walk('the first page costs a visitor less than a megabyte', async ({ person }) => {
  const { page, open } = await person('Visitor');
  const scripts: Response[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response);
  });
  await open('/');
  await page.getByRole('button', { name: 'Unmute' }).first().waitFor();
  const sizes = await Promise.all(scripts.map(async (script) => gzipSync(await script.body()).length));
  const total = sizes.reduce((sum, size) => sum + size, 0);
  assert.ok(total < 1_000_000, `${total} bytes`);
});
