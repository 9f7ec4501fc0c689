import assert from 'node:assert/strict';
import { gzipSync } from 'node:zlib';
import { walk } from './walk';

walk('the first page costs a visitor less than 500 kB', async ({ person }) => {
  const { page, open } = await person('Visitor');
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body());
  });
  await open('/');
  await page.getByRole('heading').waitFor();
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length);
  const total = sizes.reduce((sum, size) => sum + size, 0);
  assert.ok(total < 500_000, `${total} bytes`);
});
