import { sleep } from '@/services/async/sleep';
import { startFirebase } from './firebaseSdk.web';

const answer = {
  recaptchaKey: 'projects/demo-test/keys/none',
  recaptchaEnforcementState: [],
  recaptchaSiteKey: 'site',
  sessionInfo: 'session',
};

/** Opens a page with a fake of Google's captcha script. `solve` acts as the user when the captcha is shown. */
const openPage = (solve: (answer: () => void) => void) => {
  document.body.innerHTML = '<div id="place"></div>';
  const drawn = new Set<HTMLElement>();
  const answers: ((token: string) => void)[] = [];
  const grecaptcha = {
    render: (element: HTMLElement, { callback }: { callback: (token: string) => void }) => {
      if (drawn.has(element)) throw new Error('reCAPTCHA has already been rendered in this element');
      drawn.add(element);
      return answers.push(callback);
    },
    execute: (widget: number) => solve(() => answers[widget - 1]?.('a person')),
    getResponse: () => '',
    reset: () => {},
  };
  Object.assign(globalThis, { grecaptcha, fetch: async () => ({ ok: true, json: async () => answer }) });
  return startFirebase(JSON.stringify({ projectId: 'demo-test', apiKey: 'none' }));
};

test('a page can request a second code, though each captcha needs an element of its own', async () => {
  const { sendCode } = await openPage((proceed) => proceed());
  for (const number of ['+12025550101', '+12025550102'])
    expect(await sendCode(number, 'place')).toMatchObject({ verificationId: 'session' });
});

test('a user who closes the captcha reads that no code was sent, and can request one again', async () => {
  jest.useFakeTimers();
  let closes = true;
  const { sendCode } = await openPage(async (proceed) => {
    const puzzle = document.createElement('div');
    puzzle.innerHTML = '<iframe src="https://captcha.test/api2/bframe?k=site"></iframe>';
    document.body.append(puzzle);
    await sleep(1500);
    puzzle.style.visibility = 'hidden';
    await sleep(500);
    if (!closes) proceed();
  });
  const ask = async () => {
    const asking = sendCode('+12025550101', 'place').catch((failure) => failure);
    await jest.advanceTimersByTimeAsync(5000);
    return asking;
  };
  expect(await ask()).toMatchObject({ message: expect.stringContaining('No code was sent') });
  closes = false;
  expect(await ask()).toMatchObject({ verificationId: 'session' });
  jest.useRealTimers();
});
