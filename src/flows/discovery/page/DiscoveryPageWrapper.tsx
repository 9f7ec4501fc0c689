import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { DiscoveryHeader } from '@/flows/discovery/header/DiscoveryHeader';

/** The layout of a discovery page that opens over the main page: a header with a back button. */
export const DiscoveryPageWrapper = memo(({ children }: PropsWithChildren) => (
  <View style={styles.page}>
    <DiscoveryHeader backButton />
    <View style={styles.content}>{children}</View>
  </View>
));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  content: { flex: 1 },
});
