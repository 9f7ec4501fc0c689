import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface NoticeProps {
  message: string;
  color: string;
  iconColor: string;
  background: string;
  style?: StyleProp<ViewStyle>;
}

const WarningIcon = drawIcon({
  grid: [24, 24],
  size: [20, 20],
  shapes: (color) => <LinePath d="M12 4 2.8 19.5h18.4ZM12 10v4.5M12 16.9v.1" color={color} />,
});

/** A coloured strip with a warning sign. */
export const Notice = ({ message, color, iconColor, background, style }: NoticeProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View
      role="status"
      style={[
        styles.strip,
        { gap: rpx(10), padding: rpx(12), borderRadius: rpx(10), backgroundColor: background },
        style,
      ]}
    >
      <WarningIcon size={rpx(20)} fill={iconColor} />
      <Typography.Text bold size={rpx(12)} lineHeight={rpx(17)} color={color} style={styles.text}>
        {message}
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
