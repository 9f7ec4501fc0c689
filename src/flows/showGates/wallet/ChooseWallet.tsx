import { View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { LinearGradientButton } from '@/components/buttons/LinearGradientButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { testId } from '@/domain/basics/testId';
import { hasBrowserWallet } from '@/services/wallets/browserWallet';
import { canConnectWalletApp } from '@/services/wallets/connectWalletApp';
import { WalletProvider } from '@/services/wallets/WalletProvider';
import { BrowserWalletIcon, WalletConnectIcon } from './icons';
import { useWalletNavigation } from './useWalletNavigation';
import type { WalletParamList } from './WalletParamList';
import { useWalletSession } from './WalletSessionContext';
import { connectingNotice, Waring } from './Waring';

const phoneWallet = { kind: WalletProvider.WalletConnect, title: 'Wallet Connect', Icon: WalletConnectIcon };
const browserWallet = { kind: WalletProvider.MetaMask, title: 'Browser Wallet', Icon: BrowserWalletIcon };

const offeredWallets = () => {
  if (!canConnectWalletApp) return [browserWallet];
  return hasBrowserWallet() ? [browserWallet, phoneWallet] : [phoneWallet];
};

export const ChooseWallet = ({ liveStreamId }: WalletParamList['chooseWallet']) => {
  const { rpx } = useResponsiveContext();
  const navigation = useWalletNavigation();
  const session = useWalletSession();
  const { loading, onPromise } = useOnPromise(async (providerType: WalletProvider) => {
    await session.open(providerType);
    navigation.push('connect', { liveStreamId, providerType });
  });
  return (
    <View style={{ padding: rpx(20), gap: rpx(16) }}>
      <Waring message={connectingNotice} />
      {offeredWallets().map(({ kind, title, Icon }) => (
        <LinearGradientButton
          key={kind}
          title={title}
          icon={<Icon size={rpx(35)} />}
          disabled={loading}
          onPress={() => onPromise(kind)}
          linerGradientColors={['rgba(64, 64, 64, 0.6)', 'rgba(0, 0, 0, 0.5)']}
          style={{ height: rpx(56), borderRadius: rpx(5), justifyContent: 'flex-start' }}
          testID={testId('choose_wallet_button')}
        />
      ))}
    </View>
  );
};
