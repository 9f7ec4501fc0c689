import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { isLightColor } from '@/components/buttons/isLightColor';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

interface TooltipProps {
  visible?: boolean;
  title?: string;
  icon?: ReactNode;
  backgroundColor?: string;
  whiteText?: boolean;
  textProps?: TypographyProps;
  arrowIconProps?: SvgProps;
  /** The distance of the arrow's tip from the bubble's left edge. By default, the tip is in the middle. */
  arrowLeft?: number;
  /** Milliseconds before it fades in. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** What the bubble points at. */
  children?: ReactNode;
}

const useMeasured = () => {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return [size, ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout)] as const;
};

/** A bubble over its child. */
const Tooltip = ({
  visible = false,
  title,
  icon,
  backgroundColor = Colors.White,
  whiteText = false,
  textProps,
  arrowIconProps,
  arrowLeft,
  delay = 0,
  style,
  containerStyle,
  children,
}: TooltipProps) => {
  const [bubble, measureBubble] = useMeasured();
  const [child, measureChild] = useMeasured();
  const isWhite = whiteText || !isLightColor(backgroundColor);
  return (
    <View style={[styles.front, containerStyle]}>
      {visible && (
        <Animated.View
          entering={FadeIn.duration(300).delay(delay)}
          onLayout={measureBubble}
          style={[
            styles.bubble,
            { backgroundColor, top: -(bubble.height + 10), left: (child.width - bubble.width) / 2 },
            style,
          ]}
        >
          {icon && <View style={styles.icon}>{icon}</View>}
          <Typography.Text
            medium
            size={14}
            lineHeight={21}
            letterSpacing={-0.28}
            align="center"
            color={isWhite ? Colors.White : Colors.Black}
            {...textProps}
          >
            {title}
          </Typography.Text>
          <View style={[styles.arrow, { left: (arrowLeft ?? bubble.width / 2) - 15 / 2 }]}>
            <Svg width={15} height={15} viewBox="0 0 15 15" {...arrowIconProps}>
              <Path d="M0 4h15l-6.1 6.5a2 2 0 0 1-2.8 0Z" fill={backgroundColor} />
            </Svg>
          </View>
        </Animated.View>
      )}
      <View onLayout={measureChild}>{children}</View>
    </View>
  );
};
export default Tooltip;

const styles = StyleSheet.create({
  front: { zIndex: 100 },
  bubble: {
    position: 'absolute',
    zIndex: 100,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
    borderRadius: 10,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.15)',
  },
  icon: { marginRight: 10 },
  arrow: { position: 'absolute', bottom: -10 },
});
