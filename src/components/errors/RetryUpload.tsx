import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableOnce } from '@/components/buttons/TouchableOnce';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface RetryUploadProps {
  /** Names what was not sent: "review". */
  what: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shown after a failed upload. The recording is still there, and a press uploads it again. */
export const RetryUpload = ({ what, onPress, style }: RetryUploadProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View role="alert" style={style}>
      <TouchableOnce onPress={onPress}>
        <Typography.Label size={rpx(11)} color={Colors.Red} align="center">
          {`An error occurred while uploading your ${what}, click here to retry.`}
        </Typography.Label>
      </TouchableOnce>
    </View>
  );
};
