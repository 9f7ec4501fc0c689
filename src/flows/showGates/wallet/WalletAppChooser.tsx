import { useEffect } from 'react';
import { Linking, ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { Dialog } from '@/components/modals/Dialog';
import { useOnBack } from '@/components/navigation/useOnBack';
import { showAlert } from '@/services/errors/showAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { walletPairing$ } from '@/services/wallets/walletPairing$';

const walletApps = [
  { name: 'MetaMask', scheme: 'metamask' },
  { name: 'Trust Wallet', scheme: 'trust' },
  { name: 'Rainbow', scheme: 'rainbow' },
  { name: 'Zerion', scheme: 'zerion' },
];

const open = (address: string, whenMissing: string) =>
  Linking.openURL(address).catch(() => showAlert(whenMissing));

/**
 * Covers the gate's card until a wallet app has connected, so that users who return without connecting can choose
 * again.
 */
export const WalletAppChooser = () => {
  const { rpx } = useResponsiveContext();
  const [pairing] = useBehaviorSubject(walletPairing$);
  useEffect(() => () => walletPairing$.value?.close(), []);
  useOnBack(() => pairing?.close(), Boolean(pairing));
  if (!pairing) return null;
  const { uri, close } = pairing;
  const look = { backgroundColor: 'black', textStyle: { color: Colors.Lime } };
  return (
    <Dialog style={styles.cover} onEscape={close}>
      <ScrollView contentContainerStyle={{ padding: rpx(20), gap: rpx(10) }}>
        <Typography.Text
          role="heading"
          semiBold
          align="center"
          size={rpx(16)}
          lineHeight={rpx(24)}
          mb={rpx(6)}
        >
          Choose your wallet app
        </Typography.Text>
        {walletApps.map(({ name, scheme }) => (
          <Button
            {...look}
            key={scheme}
            title={name}
            onPress={() =>
              open(
                `${scheme}://wc?uri=${encodeURIComponent(uri)}`,
                `${name} is not installed on this device.`,
              )
            }
          />
        ))}
        {/* The pairing URI is itself a link, which any wallet app can open. */}
        <Button
          {...look}
          title="Another wallet"
          onPress={() => open(uri, 'This device has no wallet app.')}
        />
        <Button title="Cancel" backgroundColor="white" textStyle={{ color: 'black' }} onPress={close} />
      </ScrollView>
    </Dialog>
  );
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' } });
