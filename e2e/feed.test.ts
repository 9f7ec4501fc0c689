import { waitUntilPlaying } from './waitUntilPlaying';
import { drag, walk } from './walk';

walk(
  'a visitor looks at the product of a clip, turns the sound on and swipes to a live show',
  async ({ person }) => {
    const { page, open } = await person('Visitor');
    await open('/');
    await page.getByText('Harbor Blue in the morning sun').waitFor();
    await waitUntilPlaying(page);
    await page.getByText('Speckled Breakfast Mug').first().click();
    await page.getByText('Harbor Blue', { exact: true }).waitFor();
    await page.goBack();

    await page.getByRole('button', { name: 'Unmute' }).first().click();
    await page.getByRole('button', { name: 'Mute' }).first().waitFor();
    await drag(page, 500);
    await page.getByRole('button', { name: 'Watch Live Show' }).click();
    await page.waitForURL('**/live_show_*');
  },
);

walk('a buyer finds a review in the feed and likes it', async ({ person }) => {
  const { page, open, signIn } = await person('Ada');
  await open('/discovery');
  await signIn('+12025550101');
  await open('/');
  await page.getByText('Harbor Blue in the morning sun').waitFor();
  await drag(page, 500);
  await page.getByRole('button', { name: 'Watch Live Show' }).waitFor();
  await drag(page, 500);
  await page.getByText('34 Likes').waitFor();
  await page.getByRole('button', { name: 'Like', exact: true }).click();
  await page.getByText('35 Likes').waitFor();

  await page.setViewportSize({ width: 844, height: 390 });
  // Look only where the button is: a click would first scroll the card until the button is in view.
  await page.waitForFunction(() =>
    [...document.querySelectorAll('[aria-label=More]')].some((button) => {
      const { x, y, width, height } = button.getBoundingClientRect();
      return button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    }),
  );
});

walk(
  'the arrow keys turn the feed as soon as it is open, but not from the search field',
  async ({ person }) => {
    const { page, open } = await person('Visitor', 'wide');
    await open('/discovery');
    await page.getByRole('tab', { name: 'Feed' }).click();
    await waitUntilPlaying(page, 'glaze-in-the-sun');
    await page.keyboard.press('ArrowDown');
    await page.getByRole('button', { name: 'Watch Live Show' }).waitFor();
    await page.getByPlaceholder('Search').first().click();
    await page.keyboard.press('ArrowUp');
    await page.waitForTimeout(500);
    await page.getByRole('button', { name: 'Watch Live Show' }).waitFor();
  },
);

walk('on a laptop with a touch screen, swipes turn the feed and switch shows', async ({ person }) => {
  const { page, open } = await person('Visitor', 'touchLaptop');
  await open('/');
  await page.getByText('Harbor Blue in the morning sun').waitFor();
  await waitUntilPlaying(page);
  await drag(page, 500);
  await page.getByRole('button', { name: 'Watch Live Show' }).waitFor();
  await drag(page, 500);
  await waitUntilPlaying(page, 'june-moon-vase');

  await open('/discovery');
  await page.getByRole('link', { name: 'Kiln opening' }).click();
  /** Waits for a show to stop moving: while the row moves, a swipe can hit the previous show's picture. */
  const settle = (seller: string) =>
    page.getByRole('button', { name: seller }).first().click({ trial: true });
  await page.getByPlaceholder('Say something...').waitFor();
  await settle('Moss & Clay');
  // Don't start the swipe on the comments: once there are enough of them, they scroll instead.
  await drag(page, 300, 400);
  await settle('Fern Street');
  await drag(page, -300, 150);
  await settle('Moss & Clay');
});

walk('on a phone that shows the desktop site, a finger moves a magnified show', async ({ person }) => {
  const { page, open } = await person('Visitor', 'desktopSite');
  await open('/discovery');
  // Browsers then ignore the page's own width.
  await page.evaluate(() =>
    document.querySelector('meta[name=viewport]')?.setAttribute('content', 'width=980'),
  );
  await page.getByRole('link', { name: 'Kiln opening' }).click();
  await page.getByPlaceholder('Say something...').waitFor();
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setPageScaleFactor', { pageScaleFactor: 0.8 });
  await drag(page, 200);
  await page.waitForFunction(() => visualViewport && visualViewport.pageTop > 0);
  await page.getByRole('button', { name: 'Moss & Clay' }).first().waitFor();
});
