import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/look/Typography';

/** Samples that belong together, side by side. */
export const KitGroup = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.group}>
    <Typography.Label opacity={0.6}>{title}</Typography.Label>
    <View style={styles.samples}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  group: { gap: 14 },
  samples: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 20 },
});
