import { ActivityIndicator, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface ShareButtonProps {
  share: () => unknown;
  size?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

export const ShareButton = ({ share, size, fill = 'black', style, iconStyle }: ShareButtonProps) => {
  const { rpx } = useResponsiveContext();
  const { loading, onPromise } = useOnPromise(share);
  const side = size ?? rpx(17);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Share"
      disabled={loading}
      hitSlop={10}
      onPress={() => onPromise()}
      style={style}
    >
      {loading ? (
        <ActivityIndicator size="small" color={fill} />
      ) : (
        <ShareIcon width={side} height={side} fill={fill} style={iconStyle} />
      )}
    </TouchableOpacity>
  );
};
