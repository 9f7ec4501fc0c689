import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useWalletNavigation } from './useWalletNavigation';
import { useWalletSession } from './WalletSessionContext';

/** Going back closes the wallet: the next step forward asks its owner again. */
export const useWalletNavBack = () => {
  const navigation = useWalletNavigation();
  const { end } = useWalletSession();
  return usePersistFn(() => {
    end().catch(onErrorIgnore);
    navigation.pop();
  });
};
