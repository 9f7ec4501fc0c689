import { BehaviorSubject } from 'rxjs';

export interface WalletPairing {
  /** The URI with which a wallet app is opened. It contains a key, so it must not be logged. */
  uri: string;
  /** Called when the user closes the wallet chooser. */
  close(): void;
}

/** The connection that waits for a wallet app's answer. The chooser shows as long as there is one. */
export const walletPairing$ = new BehaviorSubject<WalletPairing | null>(null);
