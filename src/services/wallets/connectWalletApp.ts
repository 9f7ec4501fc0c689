import { localBackendUrl } from '@/services/environment';
import { connectByPage } from './connectByPage';
import { connectByProtocol } from './connectByProtocol';

export const canConnectWalletApp = true;

export const connectWalletApp = () => (localBackendUrl ? connectByPage() : connectByProtocol());
