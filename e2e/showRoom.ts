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
