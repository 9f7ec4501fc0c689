/** A wallet that its owner has connected to the app. */
export interface ConnectedWallet {
  /** 1 is Ethereum's main network. */
  chainId: number;
  accounts: string[];
  /** Asks the wallet's owner to sign a text. Resolves to the signature. */
  signMessage(message: string, address: string): Promise<string>;
  /** Disconnects the wallet. The app then has to ask the owner again before it can use it. */
  end(): Promise<void>;
}

/** Thrown when the owner refuses a request, or closes or disconnects the wallet first. */
export class WalletClosedError extends Error {
  override readonly name = 'WalletClosedError';
}
