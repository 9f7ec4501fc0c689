import { memo } from 'react';
import { ActivityIndicator, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/components/look/Colors';

/** Undefined in the phone app, whose spinners have a colour of their own. */
const color = Platform.OS === 'web' ? Colors.Gray3 : undefined;

export const PageLoading = memo(({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.page, style]}>
    <ActivityIndicator size="large" color={color} aria-label="Loading" />
  </View>
));

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
