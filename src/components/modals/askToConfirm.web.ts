import type { Question } from './askToConfirm';

/** The browser names the buttons itself. */
export const askToConfirm = async ({ title, message }: Question) =>
  window.confirm([title, message].filter(Boolean).join('\n'));
