import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '@/components/look/useTheme';

/** Shown in a modal until its content has loaded. */
export const AppModalLoading = () => (
  <View style={styles.loading}>
    <ActivityIndicator color={useTheme().colors.primaryDarkColor} />
  </View>
);

const styles = StyleSheet.create({
  loading: { height: 100, alignItems: 'center', justifyContent: 'center' },
});
