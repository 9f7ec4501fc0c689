import { StyleSheet, View } from 'react-native';

export const MenuBackground = () => <View style={styles.background} />;

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.8)' },
});
