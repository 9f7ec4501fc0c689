import type { StyleProp, TextStyle, ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { dropShadow } from '@/components/layout/dropShadow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface LiveShowLabelProps extends ViewProps {
  textStyle?: StyleProp<TextStyle>;
}

export const LiveShowLabel = ({ textStyle, style, ...view }: LiveShowLabelProps) => {
  const { rpx } = useResponsiveContext();
  const size = { width: rpx(44), height: rpx(19), borderRadius: rpx(9.5), borderWidth: Math.max(1, rpx(1)) };
  return (
    <View {...view} style={[styles.tag, size, style]}>
      <Typography.Label bold color="#000" style={textStyle}>
        LIVE
      </Typography.Label>
    </View>
  );
};

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Lime,
    borderColor: 'rgba(0,0,0,0.35)',
    ...dropShadow(0, 0, 4, 'rgba(228,255,95,0.9)'),
  },
});
