import { waitForFocus, walk } from './walk';

walk('a viewer adds a promo code in a show, and gets the discount on one order', async (world) => {
  const { person, allowConsoleErrors } = world;
  const { open, signIn, dialogs, page } = await person('Wren');
  await open('/live_show_kiln-opening?present=coupon_glaze5');
  await page.getByLabel('Promo codes').waitFor();
  while (!dialogs.length) await page.waitForTimeout(100);
  await signIn('+12025550103');
  await open('/live_show_kiln-opening?present=coupon_glaze5');
  await page.getByText('Add', { exact: true }).click();
  await page.getByText('Use at Checkout').waitFor();

  await open('/live_show_kiln-opening?present=listing_rainy-day-teapot');
  await page.getByText('Buy Now').click();
  await page.getByText('Coupon Applied! (Fresh glaze - $5.00 OFF)').waitFor();
  await page.getByText('$92.68').waitFor();
  await page.getByText('Confirm', { exact: true }).click();
  await page.getByText(/^Your Order#/).waitFor();
  await page.getByText('$92.68').last().waitFor();

  await open('/settings');
  await page.getByText('Promo Code', { exact: true }).click();
  await page.getByText('used').waitFor();

  // After a refused code the field keeps the focus, and ignores a seventh character: Backspace deletes the sixth.
  await page.getByLabel('Enter a promo code').click();
  const code = page.getByRole('textbox', { name: 'Promo code' });
  allowConsoleErrors(/404/);
  dialogs.length = 0;
  await code.pressSequentially('hello6');
  while (!dialogs.length) await page.waitForTimeout(100);
  await waitForFocus(code);
  await page.keyboard.type('x');
  await page.keyboard.press('Backspace');
  await page.locator('input[value=hello]:focus').waitFor();
});
