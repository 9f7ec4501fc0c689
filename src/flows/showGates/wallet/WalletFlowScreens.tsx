import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { LeaveGateButton } from '@/flows/showGates/LeaveGateButton';
import { ChooseNFT } from './ChooseNFT';
import { ChooseWallet } from './ChooseWallet';
import { ConnectWallet } from './ConnectWallet';
import { WalletBackButton } from './WalletBackButton';
import { WalletError } from './WalletError';

const innerStep = { title: ' ', headerTransparent: true, headerLeft: () => <WalletBackButton /> };

export const WalletFlowScreens = {
  chooseWallet: wrapNavigatorScreen(ChooseWallet, {
    title: 'Connect your Wallet',
    headerLeft: () => <LeaveGateButton />,
  }),
  connect: wrapNavigatorScreen(ConnectWallet, innerStep),
  chooseNFT: wrapNavigatorScreen(ChooseNFT, innerStep),
  walletError: wrapNavigatorScreen(WalletError, innerStep),
};
