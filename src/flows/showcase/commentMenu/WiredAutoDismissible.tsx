import { Pressable, StyleSheet } from 'react-native';
import { useActionMenu } from './ActionMenuContext';

/** Lies under what stands beside it: a tap that nothing else wants closes the menu. */
export const WiredAutoDismissible = () => {
  const { dismissActionMenu } = useActionMenu();
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.area} onPress={() => dismissActionMenu()} />
  );
};

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
