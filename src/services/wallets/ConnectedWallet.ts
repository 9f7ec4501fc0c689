/** A wallet that its owner has opened to the app. */
export interface ConnectedWallet {
  /** 1 is Ethereum's main network. */
  chainId: number;
  accounts: string[];
  /** The wallet shows the text to its owner, who signs it or not. */
  signMessage(message: string, address: string): Promise<string>;
  /** The app has to ask again before it learns anything more. */
  end(): Promise<void>;
}

/** The owner closed the wallet without an answer. */
export class WalletClosedError extends Error {
  override readonly name = 'WalletClosedError';
}
