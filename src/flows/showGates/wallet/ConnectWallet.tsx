import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { testId } from '@/domain/basics/testId';
import { sleep } from '@/services/async/sleep';
import { CancelError } from '@/services/errors/CancelError';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { WalletClosedError } from '@/services/wallets/ConnectedWallet';
import { signMessage } from '@/services/wallets/signMessage';
import { ConnectHeader } from './ConnectHeader';
import { useWalletNavigation } from './useWalletNavigation';
import type { WalletParamList } from './WalletParamList';
import { useWalletSession } from './WalletSessionContext';
import { connectingNotice, Waring } from './Waring';

const useConnect = ({ liveStreamId, providerType }: WalletParamList['connect']) => {
  const navigation = useWalletNavigation();
  const session = useWalletSession();
  const presentLogin = usePresentLogin();
  const { livestreamsService } = useServiceFactory();

  const chooseToken = async () => {
    if (!currentUserId()) await presentLogin();
    const userId = currentUserId();
    if (!userId) throw new CancelError('nobody has signed in');
    const proof = await signMessage(userId, await session.open(providerType));
    const { nfts } = await livestreamsService.liveStreamApiControllerGetNfts({ liveStreamId, ...proof });
    if (!nfts.length) throw new Error('No NFTs found');
    navigation.push('chooseNFT', { liveStreamId, nfts, ...proof });
    // The spinner stays until the next step covers it.
    await sleep(1000);
  };
  return useOnPromise(async () => {
    try {
      await chooseToken();
    } catch (failure) {
      // The user has closed the sign-in or the wallet, or refused the wallet's request. That needs no error page: the
      // button can be pressed again.
      if (failure instanceof CancelError || failure instanceof WalletClosedError) return;
      await session.end();
      const message = failure instanceof Error && failure.message;
      navigation.push('walletError', {
        message: message || 'the mobile web does not support wallet connection',
      });
    }
  });
};

/** Asks the user to sign a message with the wallet, which proves that the wallet is theirs. */
export const ConnectWallet = (params: WalletParamList['connect']) => {
  const { rpx } = useResponsiveContext();
  const profile = useCurrentUserProfile();
  const { loading, onPromise } = useConnect(params);
  if (loading)
    return (
      <Center style={[styles.page, { gap: rpx(12) }]}>
        <ActivityIndicator size="large" color="black" />
        <Typography.Text>Verifying</Typography.Text>
      </Center>
    );
  return (
    <View style={[styles.page, { padding: rpx(20) }]}>
      <ConnectHeader
        avatar={profile?.avatar}
        title={profile?.storeFrontName || 'Connect wallet'}
        subtitle="This show requires you to have NFT token from the seller in your wallet in order to view."
      />
      <Waring message={connectingNotice} />
      <Button
        title="Connect wallet"
        backgroundColor="black"
        textStyle={{ color: '#E4FF5F' }}
        onPress={onPromise}
        testID={testId('connect_wallet_button')}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'space-between' } });
