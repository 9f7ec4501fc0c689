import { memo } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export const PageLoading = memo(({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.page, style]}>
    <ActivityIndicator size="large" />
  </View>
));

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
