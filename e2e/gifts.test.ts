import { walk } from './walk';

walk('a viewer sends another viewer a gift, and is notified when it is declined', async ({ person }) => {
  const [ada, june, host] = await Promise.all([person('Ada'), person('June'), person('Ines', 'wide')]);
  for (const [{ open, signIn }, phoneNumber] of [
    [ada, '+12025550101'],
    [june, '+12025550106'],
    [host, '+12025550111'],
  ] as const) {
    await open('/discovery');
    await signIn(phoneNumber);
    await open('/live_show_kiln-opening');
  }
  const press = (text: string) => ada.page.getByText(text, { exact: true }).last().click();
  await press('Done. Now I am allowed to stop thinking about it');
  await press('Send Gift');
  await press('Midnight Mug');
  await press('Next');
  await ada.page.getByText('Send gift to:').waitFor();
  await press('Next');
  await press('Confirm & Pay with Card');
  await ada.page.getByText('Wait for june_whitlock to accept.').waitFor();
  await host.page.getByText('june_whitlock').first().waitFor();

  await june.page.getByText('Decline this gift').click();
  await june.page.getByText('Decline', { exact: true }).click();
  await june.page.getByText('Are you sure?').waitFor({ state: 'detached' });
  await press('Done');
  const declined = ada.page.getByText('Declined Gift');
  await declined.click();
  await ada.page.getByText('Order Total (Adjusted)').waitFor();
  await ada.page.goBack();
  await declined.waitFor({ state: 'detached' });
});
