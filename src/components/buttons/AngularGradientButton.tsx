import { useMemo, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import { Colors } from '@/components/look/Colors';
import { ButtonTextStyleProvider } from './ButtonTextStyleProvider';
import { useButtonStylePresets } from './useButtonStylePresets';

const background: ImageSourcePropType = require('./ButtonBg.png');

/** A variant for `VariantButton`, with a gradient of many colours as its background and a glossy border. */
export const AngularGradientButton = ({ style, children, ...touchable }: TouchableOpacityProps) => {
  const { normalStyle, normalTextStyle } = useButtonStylePresets();
  const textStyle = useMemo(() => [normalTextStyle, { color: Colors.Black }], [normalTextStyle]);
  const { borderRadius } = normalStyle;
  return (
    <ButtonTextStyleProvider style={textStyle}>
      <TouchableOpacity accessibilityRole="button" {...touchable} style={style}>
        <View style={[StyleSheet.absoluteFill, { borderRadius, overflow: 'hidden' }]}>
          <Image source={background} resizeMode="stretch" style={styles.picture} />
        </View>
        <GlossyEdge radius={borderRadius - 1} />
        <View style={[normalStyle, styles.content]}>{children}</View>
      </TouchableOpacity>
    </ButtonTextStyleProvider>
  );
};

const GlossyEdge = ({ radius }: { radius: number }) => {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [id, reference] = useUniqueSvgElementId();
  return (
    <View
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0.5" y1="0" x2="0.5" y2="1">
            <Stop offset="0" stopColor="#fff" stopOpacity={0.35} />
            <Stop offset="1" stopColor="#000" stopOpacity={0.15} />
          </LinearGradient>
        </Defs>
        <Rect
          x={1}
          y={1}
          width={Math.max(0, width - 2)}
          height={Math.max(0, height - 2)}
          rx={radius}
          fill="none"
          stroke={reference}
          strokeWidth={2}
        />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  content: { margin: 2 },
});
