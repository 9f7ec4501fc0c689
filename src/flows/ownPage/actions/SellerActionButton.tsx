import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export interface SellerActionButtonProps {
  icon: ReactNode;
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

const rim = [Colors.Lime, Colors.Purple] as const;

export const SellerActionButton = ({ icon, title, onPress, style, titleStyle }: SellerActionButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={style}>
      <GradientBorder
        colors={rim}
        innerBgColor="#161616"
        borderRadius={rpx(25)}
        style={[styles.pill, { gap: rpx(6), paddingHorizontal: rpx(8) }]}
      >
        {icon}
        <Typography.Text
          bold
          size={rpx(13)}
          color={Colors.White}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={titleStyle}
        >
          {title}
        </Typography.Text>
      </GradientBorder>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  pill: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
