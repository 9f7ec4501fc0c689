import type { PropsWithChildren } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { BackArrowIcon } from '@/components/buttons/BackArrowIcon';
import { useWalletNavBack } from './useWalletNavBack';

export const WalletBackButton = ({ children = <BackArrowIcon /> }: PropsWithChildren) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Back"
    onPress={useWalletNavBack()}
    style={styles.button}
  >
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { minWidth: 40, minHeight: 40, marginLeft: 8, alignItems: 'center', justifyContent: 'center' },
});
