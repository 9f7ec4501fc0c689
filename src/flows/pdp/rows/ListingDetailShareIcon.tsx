import { memo } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

interface ListingDetailShareIconProps {
  share?: () => unknown;
  /** The icon's size in points. The button is twice as large. */
  size?: number;
  iconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

export const ListingDetailShareIcon = memo(
  ({ share, size: givenSize, iconStyle, style }: ListingDetailShareIconProps) => {
    const { rpx } = useResponsiveContext();
    const size = givenSize ?? rpx(17);
    const { loading, onPromise } = useOnPromise(async () => {
      await share?.();
    });
    return (
      <Center.Touchable
        accessibilityRole="button"
        aria-label="Share"
        onPress={() => onPromise()}
        style={[{ width: 2 * size, height: 2 * size, borderRadius: size }, style]}
      >
        {loading ? (
          <ActivityIndicator size="small" color={Colors.Black} />
        ) : (
          <ShareIcon size={size} style={iconStyle} />
        )}
      </Center.Touchable>
    );
  },
);
