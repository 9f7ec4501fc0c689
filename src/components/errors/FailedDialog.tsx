import { Pressable, StyleSheet, View } from 'react-native';
import { Dialog } from '@/components/modals/Dialog';
import { useOnBack } from '@/components/navigation/useOnBack';
import type { ErrorFallbackProps } from './ErrorBoundary';
import { FailedPage } from './FailedPage';

/** Replaces a menu or sheet that failed to render, on top of the page that opened it. */
export const FailedDialog = ({ onClose, ...failure }: ErrorFallbackProps & { onClose: () => void }) => {
  useOnBack(onClose);
  return (
    <Dialog aria-label="Error" onEscape={onClose} style={styles.layer}>
      <Pressable accessibilityRole="button" aria-label="Close" onPress={onClose} style={styles.beside} />
      <View style={styles.card}>
        <FailedPage {...failure} />
      </View>
    </Dialog>
  );
};

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.54)',
  },
  beside: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  card: { width: '90%', maxWidth: 375, height: 320, maxHeight: '80%', borderRadius: 15, overflow: 'hidden' },
});
