import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { MoreIcon } from '@/components/icons/MoreIcon';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';

export interface ProfileNavHeaderProps {
  title: string;
  backButton?: boolean;
  moreButton?: boolean;
  onGoBack?: () => void;
  onMorePress?: () => void;
}

/** The bar at the top of a profile's pages. */
export const ProfileNavHeader = ({
  title,
  backButton = true,
  moreButton = true,
  onGoBack,
  onMorePress,
}: ProfileNavHeaderProps) => {
  const { rpx } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const isInSheet = useIsInBottomSheet();
  const color = useIsDarkMode() ? 'white' : 'black';
  const side = rpx(50);
  return (
    <View style={[styles.bar, { height: side, marginTop: isInSheet ? 0 : insets.top }]}>
      <View style={[styles.title, { paddingHorizontal: side }]} pointerEvents="none">
        <Typography.Title level={4} bold numberOfLines={1} role="heading">
          {title}
        </Typography.Title>
      </View>
      {backButton ? (
        <TouchableOpacity accessibilityRole="button" aria-label="Back" onPress={onGoBack}>
          <HeaderBackIcon fill={color} size={side} />
        </TouchableOpacity>
      ) : (
        <View />
      )}
      {moreButton && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="More"
          onPress={onMorePress}
          style={[styles.more, { width: side, height: side }]}
        >
          <MoreIcon fill={color} size={rpx(20)} />
        </TouchableOpacity>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  more: { alignItems: 'center', justifyContent: 'center' },
});
