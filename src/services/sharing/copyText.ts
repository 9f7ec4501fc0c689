import { setStringAsync } from 'expo-clipboard';

/** Call it directly in the press handler, or browsers refuse to copy. Pass a text that isn't ready yet as a promise. */
export const copyText = async (text: string | Promise<string>): Promise<void> => {
  if (!(await setStringAsync(await text))) throw new Error('The clipboard did not take the text.');
};
