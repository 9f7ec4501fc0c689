import { StyleSheet, View } from 'react-native';

export const MenuGround = () => <View style={styles.ground} />;

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.8)' },
});
