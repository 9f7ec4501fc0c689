import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { TouchableOnce } from '@/components/buttons/TouchableOnce';
import { spx } from '@/components/forms/spx';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';

export interface ActionButtonProps {
  text?: string;
  disabled?: boolean;
  /** Shows a spinner; the button still takes presses. */
  loading?: boolean;
  hideTextWhenLoading?: boolean;
  scaled?: Rpx;
  fillColor?: string;
  fillColorDisabled?: string;
  textColor?: string;
  textColorDisabled?: string;
  activityIndicatorColor?: string;
  activityIndicatorColorDisabled?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The large pill-shaped button at the bottom of a page. */
export const ActionButton = ({
  text,
  disabled = false,
  loading = false,
  hideTextWhenLoading = false,
  scaled = spx,
  fillColor = Colors.Lime,
  fillColorDisabled = '#757768',
  textColor = '#000',
  textColorDisabled = '#000',
  activityIndicatorColor = '#353535',
  activityIndicatorColorDisabled = '#8C8C8C',
  onPress,
  style,
}: ActionButtonProps) => {
  const [width, setWidth] = useState(0);
  const height = scaled(50, { ignoreHeight: true });
  const label = { fontSize: scaled(16), lineHeight: scaled(22) };
  return (
    <TouchableOnce
      disabled={disabled}
      onPress={onPress}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.button, { height, borderRadius: height / 2 }, style]}
    >
      {width > 0 && <Shade width={width} height={height} fill={disabled ? fillColorDisabled : fillColor} />}
      <View style={styles.content}>
        {loading && (
          <ActivityIndicator
            size="small"
            color={disabled ? activityIndicatorColorDisabled : activityIndicatorColor}
            style={{ marginRight: scaled(5) }}
          />
        )}
        {!(loading && hideTextWhenLoading) && (
          <Text style={[styles.label, label, { color: disabled ? textColorDisabled : textColor }]}>
            {text}
          </Text>
        )}
      </View>
    </TouchableOnce>
  );
};

interface ShadeProps {
  width: number;
  height: number;
  fill: string;
}

/** A filled pill with a highlight on its upper edge. */
export const Shade = ({ width, height, fill }: ShadeProps) => {
  const [id, reference] = useUniqueSvgElementId();
  const pill = { x: 1, y: 1, width: width - 2, height: height - 2, rx: height / 2 };
  return (
    <Svg
      viewBox={`0 0 ${width} ${height}`}
      preserveAspectRatio="none"
      width={width}
      height={height}
      style={StyleSheet.absoluteFill}
    >
      <Defs>
        <LinearGradient id={id} x1="167.5" y1="0" x2="167.5" y2="50" gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor="white" stopOpacity={0.35} />
          <Stop offset="1" stopColor="black" stopOpacity={0.15} />
        </LinearGradient>
      </Defs>
      <Rect {...pill} fill={fill} />
      <Rect {...pill} fill="none" stroke={reference} strokeWidth={2} />
    </Svg>
  );
};

const styles = StyleSheet.create({
  button: { overflow: 'hidden' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: FontFamily.SemiBold },
});
