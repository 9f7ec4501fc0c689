import assert from 'node:assert/strict';
import { walk } from './walk';

walk('the app shows its frame while the backend is away, and goes on by itself', async ({ person }) => {
  const { page, open } = await person('Early bird');
  let isBackendAway = true;
  await page.routeWebSocket(/\/live$/, (socket) => {
    if (isBackendAway) void socket.close();
    else socket.connectToServer();
  });
  await open('/');
  await page.getByRole('tab', { name: 'Discover' }).waitFor();
  const video = page.getByRole('button', { name: 'Unmute' });
  assert.equal(await video.count(), 0);
  isBackendAway = false;
  await video.first().waitFor();
});
