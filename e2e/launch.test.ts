import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';
import { walk } from './walk';

walk(
  'the app shows its splash screen, then its tabs while the backend is down, and loads the content when it is back',
  async ({ person }) => {
    const { page, open } = await person('Early bird');
    const sign = page.locator('#splash');
    const onFirstScript = async (route: Route) => {
      await sign.waitFor();
      await route.continue();
    };
    await page.route('**/static/js/**', onFirstScript, { times: 1 });
    let isBackendAway = true;
    await page.routeWebSocket(/\/live$/, (socket) => {
      if (isBackendAway) void socket.close();
      else socket.connectToServer();
    });
    await open('/discovery');
    await page.getByRole('tab', { name: 'Discover' }).waitFor();
    await sign.waitFor({ state: 'detached' });
    const show = page.getByRole('link', { name: 'Kiln opening' });
    assert.equal(await show.count(), 0);
    isBackendAway = false;
    await show.first().waitFor();
  },
);

walk('a page whose script failed to load opens after "Try again"', async ({ person, allowConsoleErrors }) => {
  const { page, open } = await person('Commuter');
  allowConsoleErrors(/ERR_INTERNET_DISCONNECTED|ChunkLoadError/);
  await open('/discovery');
  await page.getByRole('link', { name: 'Kiln opening' }).first().waitFor();

  await page.route('**/static/js/**', (route) => route.abort('internetdisconnected'));
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByText('Oops').waitFor();

  await page.unrouteAll();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByRole('button', { name: 'Speckled Breakfast Mug' }).waitFor();
});

walk(
  'a short failure of the network neither ends a shared show nor keeps its viewer from the feed',
  async (world) => {
    const { page, open } = await world.person('Fay');
    world.allowConsoleErrors(/Failed to load resource|ChunkLoadError/);
    await open('/live_show_kiln-opening');
    await page.getByText('Good morning from Portland!').waitFor();
    await page.waitForTimeout(1500);
    const scripts = '**/static/js/**';
    await page.route(scripts, (route) => route.abort());
    // The main tabs load in the background, a while after the show.
    const failure = page.waitForEvent('requestfailed', (request) => request.url().includes('/mainTabs.'));
    await page.getByText(/^Don't forget to follow/).waitFor();
    await failure;
    await page.waitForTimeout(500);
    await page.unroute(scripts);
    await page.getByRole('button', { name: 'Leave the show' }).click();
    await page.getByRole('tab', { name: 'Feed' }).waitFor();
  },
);

walk('a user whose browser blocks storage can still sign in and buy', async ({ person }) => {
  const { page, open, signIn } = await person('Nomad', 'phone', { isNew: true });
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'BroadcastChannel'])
      Object.defineProperty(window, name, {
        configurable: true,
        get() {
          throw new DOMException('The operation is insecure.', 'SecurityError');
        },
      });
  });
  await open('/products/cuddlepost/barnaby-bear');
  await signIn('+12025550101');
  await page.getByText('Buy Now', { exact: true }).click();
  await page.getByText('Confirm', { exact: true }).click();
  await page.getByText(/^Your Order#/).waitFor();
});
