import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useWalletNavigation } from './useWalletNavigation';
import { useWalletSession } from './WalletSessionContext';

/** Returns a function that goes back and disconnects the wallet. The next attempt has to connect it again. */
export const useWalletNavBack = () => {
  const navigation = useWalletNavigation();
  const { end } = useWalletSession();
  return usePersistFn(() => {
    end().catch(onErrorIgnore);
    navigation.pop();
  });
};
