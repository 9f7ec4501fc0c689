import { BehaviorSubject } from 'rxjs';

export interface WalletPairing {
  /** The invitation that a wallet app is opened with. It holds a key: it goes into no log. */
  uri: string;
  /** The person has closed the chooser. */
  close(): void;
}

/** The connection that waits for a wallet app's answer. The chooser shows as long as there is one. */
export const walletPairing$ = new BehaviorSubject<WalletPairing | null>(null);
