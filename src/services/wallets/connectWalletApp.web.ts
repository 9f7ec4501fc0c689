import { localBackendUrl } from '@/services/environment';
import { connectByPage } from './connectByPage';

/** A deployment's web site takes the browser's own wallet, and never loads the protocol's client. */
export const canConnectWalletApp = localBackendUrl !== '';

export const connectWalletApp = connectByPage;
