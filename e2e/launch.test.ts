import assert from 'node:assert/strict';
import { walk } from './walk';

walk('the app shows its frame while the backend is away, and goes on by itself', async ({ person }) => {
  const { page, open } = await person('Early bird');
  let isBackendAway = true;
  await page.routeWebSocket(/\/live$/, (socket) => {
    if (isBackendAway) void socket.close();
    else socket.connectToServer();
  });
  await open('/discovery');
  await page.getByRole('tab', { name: 'Discover' }).waitFor();
  const show = page.getByRole('link', { name: 'Kiln opening' });
  assert.equal(await show.count(), 0);
  isBackendAway = false;
  await show.first().waitFor();
});
