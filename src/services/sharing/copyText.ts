import { setStringAsync } from 'expo-clipboard';

/** Browsers copy only what begins with a press: a text that is still to come is given as its promise. */
export const copyText = async (text: string | Promise<string>): Promise<void> => {
  if (!(await setStringAsync(await text))) throw new Error('The clipboard did not take the text.');
};
