import type { Question } from './askToConfirm';

/** Browsers label the buttons themselves, so `confirm` and `cancel` have no effect. */
export const askToConfirm = async ({ title, message }: Question) =>
  window.confirm([title, message].filter(Boolean).join('\n'));
