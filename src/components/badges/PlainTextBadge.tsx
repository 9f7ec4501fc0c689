import { memo, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { containerCss } from '@/components/look/containerCss';
import { ShowBadgeText } from './ShowBadgeText';

type PlainTextBadgeProps = PropsWithChildren<{ fontSize?: number; style?: StyleProp<ViewStyle> }>;

export const PlainTextBadge = memo(({ fontSize, style, children }: PlainTextBadgeProps) => (
  <View style={[containerCss, styles.plain, style]}>
    <ShowBadgeText fontSize={fontSize}>{children}</ShowBadgeText>
  </View>
));

const styles = StyleSheet.create({
  plain: { paddingHorizontal: 0, minHeight: 0, minWidth: 0, maxWidth: '100%' },
});
