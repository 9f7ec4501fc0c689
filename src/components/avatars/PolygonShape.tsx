import MaskedView from '@react-native-masked-view/masked-view';
import { memo, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/components/images/Image';

export type PolygonShapeProps = PropsWithChildren<{ size: number; style?: StyleProp<ViewStyle> }>;

const hexagon = (
  <Image source={require('@assets/avatars/nftShape.png')} contentFit="fill" style={StyleSheet.absoluteFill} />
);

/** Clips its content and background to a hexagon. */
export const PolygonShape = memo(({ size, style, children }: PolygonShapeProps) => (
  <MaskedView maskElement={hexagon} style={{ width: size, height: size }}>
    <View style={[styles.fill, style]}>{children}</View>
  </MaskedView>
));

const styles = StyleSheet.create({ fill: { flex: 1 } });
