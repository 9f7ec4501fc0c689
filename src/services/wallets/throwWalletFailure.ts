import { WalletClosedError } from './ConnectedWallet';

/** The error codes for a refusal by the owner: Ethereum's, and the connection protocol's. */
const USER_REJECTED = [4001, 5000];

/** Wallets reject with plain objects: throws a proper error instead. */
export const throwWalletFailure = (failure: unknown): never => {
  const { code = 0, message = 'The wallet could not answer.' } = failure as {
    code?: number;
    message?: string;
  };
  throw USER_REJECTED.includes(code) ? new WalletClosedError(message) : new Error(message);
};
