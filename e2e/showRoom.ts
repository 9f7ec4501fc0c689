import { restingPlace } from './places';
import { until } from './until';
import type { Person } from './walk';

/** Opens the show, and waits until it receives messages: it joins the random picker's channel last. */
export const enterShow = async ({ page, open, signIn }: Person, phoneNumber: string) => {
  await open('/discovery');
  await signIn(phoneNumber);
  const isListening = new Promise<void>((resolve) => {
    page.on('websocket', (socket) =>
      socket.on('framesent', ({ payload }) => {
        if (String(payload).includes('-randomSelectorModalStateRTM')) resolve();
      }),
    );
  });
  await open('/live_show_kiln-opening');
  await isListening;
};
export const say = async ({ page }: Person, text: string) => {
  await page.getByPlaceholder('Say something...').fill(text);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
};

/** Opens the form for a new giveaway on a host's phone. The sheet rises a moment after the form has slid in. */
export const openGiveawayForm = async ({ page }: Person) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await button('Show actions').click();
  await button('Add a Giveaway').click();
  const top = async () => (await button('Add Listing').boundingBox())?.y ?? Number.POSITIVE_INFINITY;
  const middle = (page.viewportSize()?.height ?? 0) / 2;
  await until('the sheet to rise', async () => (await top()) < middle || undefined);
  await restingPlace(button('Add Listing'));
};
