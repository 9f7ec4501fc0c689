import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Shadow2Style } from '@/components/look/Shadow2Style';

/** Has its own dark background, so that it is visible on any page. */
export const DefaultLoadingIndicator = () => (
  <View style={styles.background}>
    <ActivityIndicator size="large" color={Colors.Lime} aria-label="Loading" />
  </View>
);

const styles = StyleSheet.create({
  background: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    height: 76,
    borderRadius: 22,
    backgroundColor: 'rgba(20, 20, 20, 0.88)',
    ...Shadow2Style,
  },
});
