import { memo } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View, type ViewProps } from 'react-native';

const CenterView = memo((props: ViewProps) => <View {...props} style={[styles.center, props.style]} />);

const CenterTouchable = memo((props: TouchableOpacityProps) => (
  <TouchableOpacity {...props} style={[styles.center, props.style]} />
));

export const Center = Object.assign(CenterView, { Touchable: CenterTouchable });

const styles = StyleSheet.create({ center: { alignItems: 'center', justifyContent: 'center' } });
