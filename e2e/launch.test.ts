import assert from 'node:assert/strict';
import { walk } from './walk';

walk('the app waits in black while the backend is away, and goes on by itself', async ({ person }) => {
  const { page, open } = await person('Early bird');
  let isBackendAway = true;
  await page.routeWebSocket(/\/live$/, (socket) => {
    if (isBackendAway) void socket.close();
    else socket.connectToServer();
  });
  await open('/');
  await page.waitForTimeout(2000);
  assert.equal(await page.locator('body').innerText(), '');
  isBackendAway = false;
  await page.getByRole('heading').waitFor();
});
