import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** In a browser gestures need no root of their own, and a first visit need not wait for their code. */
export const AppRoot = memo(({ children }: PropsWithChildren) => <View style={styles.root}>{children}</View>);

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#000' } });
