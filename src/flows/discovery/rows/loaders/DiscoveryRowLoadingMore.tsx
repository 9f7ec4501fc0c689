import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicatorEllipsis } from './ActivityIndicatorEllipsis';

/** The loading tile after the last item. The caller passes the size of an item in `style`. */
export const DiscoveryRowLoadingMore = memo(({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.tile, style]}>
    <ActivityIndicatorEllipsis />
  </View>
));

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#1a1a1a' },
});
