import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { useLeaveScreen } from '@/components/buttons/useLeaveScreen';
import { LeftArrowIcon } from '@/components/icons/LeftArrowIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { WiredUserProfileButton } from '@/flows/showcase/controls/WiredUserProfileButton';

/** The top bar of a page that fills a wide window, without the main header and side column. */
export const LogoNavBar = () => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  const leave = useLeaveScreen();
  return (
    <View style={[styles.row, styles.bar, { marginTop: top, height: rpx(64), paddingHorizontal: rpx(20) }]}>
      <TouchableOpacity role="button" aria-label="Back" onPress={leave} style={[styles.row, { gap: rpx(8) }]}>
        <LeftArrowIcon size={rpx(24)} fill={Colors.White} />
        <NewAppLogo height={rpx(21)} />
      </TouchableOpacity>
      <WiredUserProfileButton skipOnboarding />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { justifyContent: 'space-between', backgroundColor: '#191919' },
});
