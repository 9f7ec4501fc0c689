import assert from 'node:assert/strict';
import { waitForFocus, walk } from './walk';
import { pressWithinReach } from './withinReach';

const PHONE = '2025550188';

walk(
  'a visitor applies to become a seller, and can choose another store URL if the first is taken',
  async ({ person, allowConsoleErrors, market: { documents } }) => {
    const { page, open } = await person('Applicant');
    await page.setViewportSize({ width: 390, height: 560 });
    const press = (name: string) => pressWithinReach(page.getByRole('button', { name, exact: true }).last());
    const fill = (placeholder: string, text: string) => page.getByPlaceholder(placeholder).fill(text);
    const address = page.getByLabel('Store URL');

    await open('/become-a-seller');
    await press('Get Started');
    await fill('First Name', 'Nora');
    await fill('Last Name', 'van der Quill ');
    await fill('Email Address', 'nora@example.com');
    await fill('000-000-0000', PHONE);
    await page.getByRole('checkbox', { checked: false }).click();
    await page.getByRole('checkbox', { checked: true }).waitFor();
    await press('Next');
    const cells = page.getByLabel('Code', { exact: true });
    await cells.waitFor();
    allowConsoleErrors(/invalid-verification-code|400/);
    await cells.fill('000000');
    await page.getByText('Incorrect code. Please try again.').waitFor();
    await page.getByText('Resend now.').click();
    await page.getByText('Incorrect code. Please try again.').waitFor({ state: 'detached' });
    await waitForFocus(cells);
    await cells.fill(
      await page.evaluate(
        async (number) => (await (await fetch(`/sms-codes/+1${number}`)).json()).code,
        PHONE,
      ),
    );

    await press('State');
    await pressWithinReach(page.getByText('WY - Wyoming'));
    await press('(use fake address)');
    await page.getByRole('textbox', { name: /Instagram/ }).fill('nora.quill');
    await press('Next');
    await address.fill('mossandclay');
    await page.getByText('Sorry, this url is already taken').waitFor();
    await press('Back');
    await address.waitFor({ state: 'detached' });
    await press('Next');
    await page.getByText('Sorry, this url is already taken').waitFor();

    await address.fill('quillandink');
    await page.getByText("It's yours!").waitFor();
    await page.getByRole('radio', { name: /Creator Account/, checked: true }).waitFor();
    await press('Create Creator Account');
    await page.getByText('Welcome!').waitFor();
    const [application] = documents.list('appSellerApplications', {
      where: [['sellerCode', '==', 'quillandink']],
    });
    assert.equal(application?.data.lastName, 'van der Quill');
    await open('/settings');
    await page.getByText('Submitted').waitFor();
  },
);
