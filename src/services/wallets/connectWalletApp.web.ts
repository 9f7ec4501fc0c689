import { localBackendUrl } from '@/services/environment';
import { connectByPage } from './connectByPage';

/** Only with the local backend: a deployed web site uses the browser's own wallet, not the connection protocol. */
export const canConnectWalletApp = localBackendUrl !== '';

export const connectWalletApp = connectByPage;
