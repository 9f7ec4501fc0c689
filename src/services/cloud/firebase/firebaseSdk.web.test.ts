import { startFirebase } from './firebaseSdk.web';

test('a page can ask for a code again, though each captcha needs an element of its own', async () => {
  document.body.innerHTML = '<div id="place"></div>';
  const drawn = new Set<HTMLElement>();
  const answers: ((token: string) => void)[] = [];
  const grecaptcha = {
    render: (element: HTMLElement, { callback }: { callback: (token: string) => void }) => {
      if (drawn.has(element)) throw new Error('reCAPTCHA has already been rendered in this element');
      drawn.add(element);
      return answers.push(callback);
    },
    execute: (widget: number) => answers[widget - 1]?.('a person'),
    getResponse: () => '',
    reset: () => {},
  };
  const answer = {
    recaptchaKey: 'projects/demo-test/keys/none',
    recaptchaEnforcementState: [],
    recaptchaSiteKey: 'site',
    sessionInfo: 'session',
  };
  Object.assign(globalThis, { grecaptcha, fetch: async () => ({ ok: true, json: async () => answer }) });

  const { sendCode } = await startFirebase(JSON.stringify({ projectId: 'demo-test', apiKey: 'none' }));
  for (const number of ['+12025550101', '+12025550102'])
    expect(await sendCode(number, 'place')).toMatchObject({ verificationId: 'session' });
});
