import { WalletClosedError } from './ConnectedWallet';

/** The owner has said no: Ethereum's own code, and that of the connection protocol. */
const USER_REJECTED = [4001, 5000];

/** Wallets fail with plain records. */
export const throwWalletFailure = (failure: unknown): never => {
  const { code = 0, message = 'The wallet could not answer.' } = failure as {
    code?: number;
    message?: string;
  };
  throw USER_REJECTED.includes(code) ? new WalletClosedError(message) : new Error(message);
};
