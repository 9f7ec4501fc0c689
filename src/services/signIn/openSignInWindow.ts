import { openAuthSessionAsync } from 'expo-web-browser';
import { signInReturnAddress } from './signInReturnAddress';

/** Opens a provider's page over the app. Gives the address that it leads back to; nothing when the person closed it. */
export const openSignInWindow = async (address: string): Promise<string | undefined> => {
  const result = await openAuthSessionAsync(address, signInReturnAddress());
  return result.type === 'success' ? result.url : undefined;
};
