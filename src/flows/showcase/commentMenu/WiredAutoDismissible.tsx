import { Pressable, StyleSheet } from 'react-native';
import { useActionMenu } from './ActionMenuContext';

/** Lies beneath its siblings: a tap that none of them handles closes the menu. */
export const WiredAutoDismissible = () => {
  const { dismissActionMenu } = useActionMenu();
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.area} onPress={() => dismissActionMenu()} />
  );
};

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
