import { pressTile } from './places';
import { enterShow, openGiveawayForm } from './showRoom';
import { type Person, walk } from './walk';

const press = ({ page }: Person, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const sees = ({ page }: Person, text: string) => page.getByText(text, { exact: true }).last().waitFor();
const prize = 'Speckled Breakfast Mug';

walk(
  'a viewer shares a giveaway to enter, wins it, declines, and accepts when picked again',
  async ({ person, allowConsoleErrors }) => {
    // The server responds with 400 as long as the viewer has not shared the giveaway.
    allowConsoleErrors(/status of 400/);
    const [host, ada] = await Promise.all([person('Ines'), person('Ada')]);
    await ada.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await Promise.all([enterShow(host, '+12025550111'), enterShow(ada, '+12025550101')]);

    await openGiveawayForm(host);
    await host.page.getByRole('textbox', { name: 'Name' }).fill('Breakfast is on us');
    await host.page.getByRole('radio', { name: 'Share' }).click();
    await press(host, 'Add Listing');
    // Match the price before the name: comments and the feed beneath contain the name alone.
    await pressTile(
      host.page.locator('[tabindex="0"]', { hasText: new RegExp(`\\$[\\d.]+.*${prize}$`) }).last(),
    );
    await host.page
      .getByText(/^Harbor Blue(?! in)/)
      .last()
      .click();
    await press(host, 'Continue');
    await press(host, 'Save');
    await host.page.getByText(`GIVEAWAY${prize}`, { exact: true }).last().click();

    await press(ada, `Giveaway: ${prize}`);
    await ada.page.getByRole('heading', { name: 'Breakfast is on us' }).waitFor();
    await press(ada, 'Share to Enter');
    await press(ada, /Link/);
    await press(ada, 'Enter Giveaway');
    await sees(ada, 'You have entered this Giveaway.');

    await sees(host, 'Entries 1');
    await press(host, 'Select Winner');
    await press(host, 'Select Random');
    await sees(ada, 'Selecting Winner');
    await press(host, 'Select');
    await sees(ada, `Moss & Clay is sending you a ${prize}`);
    await ada.page.getByText('Kindly Decline').click();

    await sees(host, 'Declined Breakfast is on us');
    await press(host, 'Show actions');
    await press(host, 'Activity');
    await press(host, /^Breakfast is on us.*1 Entries.*Declined$/i);
    await press(host, 'Select Winner');
    await press(host, /Ada.*REJECTED$/);

    await press(ada, 'Accept');
    await sees(ada, 'Subtotal$0.00');
    await press(ada, 'Accept and purchase for $0.00');
    await sees(host, 'Accepted Breakfast is on us');
  },
);
