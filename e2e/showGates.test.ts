import { walk } from './walk';

walk(
  'a viewer who goes back at the gate of a show leaves the show too',
  async ({ person, allowConsoleErrors }) => {
    allowConsoleErrors(/status of 403/);
    const { page, open } = await person('Outsider');
    await open('/live_show_robot-club');
    await page.getByRole('button', { name: 'Wallet Connect' }).click({ trial: true });
    await page.goBack();
    await page.waitForURL((url) => !url.pathname.includes('live_show'));
    await page.getByPlaceholder('Say something...').waitFor({ state: 'detached' });
  },
);
