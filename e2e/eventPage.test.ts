import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { drag, walk } from './walk';
import { isInView } from './withinReach';

const dragTo = async (page: Page, control: Locator) => {
  await control.waitFor();
  for (let drags = 0; drags < 100; drags++) {
    if (await isInView(control)) return;
    await drag(page, 300);
  }
  assert.fail('The control did not scroll into view after 100 drags');
};

walk(
  'a seller opens a featured product, finds the tickets of an event and can apply to another event',
  async ({ person }) => {
    const { page, open, signIn } = await person('Mia');
    const link = (name: string | RegExp) => page.getByRole('link', { name });
    await open('/discovery');
    await signIn('+12025550116');
    await page.getByRole('heading', { name: 'New To Zezozoredaz' }).waitFor();
    await link(/2 left.*Pearl Strand/i).press('Enter');
    await page.waitForURL('**/products/littleorbit/pearl-strand*');

    await open('/discovery/events/collectors-night');
    await link('Little Orbit - Sparkle hour').getByText('Makers Market').waitFor();
    assert.equal(await link('Vinyl supper').getByText('Collectors Night').count(), 0);
    await link('Collectors Night').click();
    await page.getByRole('button', { name: 'See All' }).click();
    await page.getByText('A seat for both evenings').first().waitFor();

    await open('/discovery/events/makers-market');
    await page.getByRole('button', { name: 'Scroll to Sparkle hour' }).click();
    await page.locator('[aria-current=true][aria-label^="Scroll to Sparkle hour"]').waitFor();
    const apply = page.getByRole('button', { name: 'Apply to this event' });
    await dragTo(page, apply);
    await apply.click();
    await page.getByRole('button', { name: 'A stall of your own' }).waitFor();

    await open('/discovery/events/makers-market');
    await link(/LIVE.*Moon Vase/).click();
    await page.waitForURL('**/live_show_kiln-opening*');
    await page.getByRole('button', { name: 'Buy Now' }).last().waitFor();
  },
);
