import { BlurView } from 'expo-blur';
import { memo, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LabelBadge } from './LabelBadge';

const DarkBlur = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <BlurView tint="dark" intensity={100} style={[styles.clipped, style]}>
    {children}
  </BlurView>
);

export const BlurBadge = memo(({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) => (
  <LabelBadge title={title} background={DarkBlur} style={style} />
));

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
