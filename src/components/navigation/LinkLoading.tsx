import { StyleSheet, View } from 'react-native';
import { DefaultLoadingIndicator } from '@/components/actions/DefaultLoadingIndicator';
import { LateCloseButton } from '@/components/actions/LateCloseButton';
import { useHasPassed } from '@/services/async/useHasPassed';
import { useSafeNavBack } from './useSafeNavBack';

/** In ms. Most links open faster. React shows a fallback for at least 300 ms, so a short delay would cause a flicker. */
const DELAY = 500;

/** For the page of a link until it can show something. It may have to wait for a connection, so users can leave it. */
export const LinkLoading = () => {
  const leave = useSafeNavBack({ fallbackToHome: true });
  return (
    useHasPassed(DELAY) && (
      // Part of its page: a layer above all pages would block the swipe back on iPhones.
      <View style={styles.page}>
        <DefaultLoadingIndicator />
        <LateCloseButton onPress={leave} />
      </View>
    )
  );
};

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
