import type { StreamChoices } from './askToResumeStream';

export const askToResumeStream = (title: string, { resume }: StreamChoices) => {
  if (window.confirm(`You are currently streaming "${title}". Would you like to go to it?`)) resume();
};
