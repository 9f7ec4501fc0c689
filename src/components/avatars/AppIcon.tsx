import { memo } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface AppIconProps {
  size?: number;
  fill?: ColorValue;
  innerFill?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

const bolt =
  'M56.7 35.84A.95.95 0 0 0 54.88 35.43L45.44 57.65A.95.95 0 0 0 46.31 58.97H51.9L51.3 73.46A.95.95 0 0 0 53.12 73.87L62.56 51.65A.95.95 0 0 0 61.69 50.33H56.1Z';

export const AppIcon = memo(({ size, fill = '#cf0', innerFill = 'black', style }: AppIconProps) => {
  const { rpx } = useResponsiveContext();
  const side = size ?? rpx(60);
  const disc = { width: side, height: side, borderRadius: side / 2, backgroundColor: fill };
  return (
    <View style={[styles.disc, disc, style]}>
      <Svg width={side} height={side} viewBox="0 0 108 108" fill="none">
        <Path d={bolt} fill={innerFill} />
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({
  disc: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
