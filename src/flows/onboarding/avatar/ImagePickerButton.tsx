import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { Typography } from '@/components/look/Typography';

const lineIcon = (d: string) =>
  drawIcon({
    grid: [24, 24],
    size: [20, 20],
    fill: 'white',
    shapes: (color) => <LinePath d={d} color={color} />,
  });

const kinds = {
  'take-photo': {
    label: 'Take a Photo',
    Icon: lineIcon(
      'M9 4.5 7.3 7H5a2 2 0 0 0-2 2v8.5a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V9a2 2 0 0 0-2-2h-2.3L15 4.5ZM12 9.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7Z',
    ),
  },
  upload: {
    label: 'Upload',
    Icon: lineIcon('M12 15.5v-11M7.5 9 12 4.5 16.5 9M4 15v3a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-3'),
  },
};

interface ImagePickerButtonProps {
  type: keyof typeof kinds;
  loading: boolean;
  onPress: () => void;
  scaled: Rpx;
  style?: StyleProp<ViewStyle>;
}

export const ImagePickerButton = ({ type, loading, onPress, scaled, style }: ImagePickerButtonProps) => {
  const { label, Icon } = kinds[type];
  const iconSize = scaled(20);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
      style={[
        styles.button,
        { width: scaled(192), height: scaled(44), borderRadius: scaled(8), columnGap: scaled(8) },
        style,
      ]}
    >
      {loading ? (
        <ActivityIndicator size="small" color="white" style={{ width: iconSize, height: iconSize }} />
      ) : (
        <Icon size={iconSize} />
      )}
      <Typography.Text semiBold color="white" size={scaled(12)} lineHeight={scaled(18)}>
        {label}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'white',
  },
});
