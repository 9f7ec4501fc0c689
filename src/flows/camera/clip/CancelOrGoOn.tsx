import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { OutlinedButton } from '@/components/buttons/OutlinedButton';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';

interface CancelOrGoOnProps {
  title: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A screen's bottom bar: one step back, or on. */
export const CancelOrGoOn = (goOn: CancelOrGoOnProps) => (
  <PanelBottomView style={styles.bar}>
    <OutlinedButton title="Cancel" onPress={useSafeNavBack({ fallbackToHome: true })} style={styles.button} />
    <Button {...goOn} style={styles.button} />
  </PanelBottomView>
);

const styles = StyleSheet.create({ bar: { flexDirection: 'row', gap: 12 }, button: { flex: 1 } });
