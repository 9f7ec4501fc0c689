import { GateErrorScreen } from '@/flows/showGates/GateErrorScreen';
import type { WalletParamList } from './WalletParamList';

export const WalletError = ({ message }: WalletParamList['walletError']) => (
  <GateErrorScreen
    message={message || 'Could not connect to wallet'}
    buttonColor="black"
    buttonTextColor="#E4FF5F"
  />
);
