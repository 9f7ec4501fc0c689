import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrowIcon } from '@/components/buttons/BackArrowIcon';
import { Center } from '@/components/layout/Center';
import { useIsLandscape } from '@/components/layout/useIsLandscape';
import { useIsTabletLayout } from '@/components/layout/useIsTabletLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useIsAsideLayout } from '@/components/modals/useIsAsideLayout';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';

const useTopOffset = () => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  const isTablet = useIsTabletLayout();
  const isLandscape = useIsLandscape();
  const isInAside = useIsAsideLayout();
  const isInSheet = useIsInBottomSheet();
  if (isInAside && isTablet && !isLandscape) return top + rpx(30);
  return isInSheet ? rpx(15) : top + rpx(8);
};

export const ListingDetailBackButton = () => {
  const { rpx } = useResponsiveContext();
  const size = rpx(34);
  return (
    <Center.Touchable
      accessibilityRole="button"
      aria-label="Back"
      hitSlop={8}
      onPress={useSafeNavBack({ fallbackToHome: true })}
      style={[
        styles.button,
        { top: useTopOffset(), left: rpx(15), width: size, height: size, borderRadius: size / 2 },
      ]}
    >
      <BackArrowIcon fill={Colors.Black} size={rpx(18)} />
    </Center.Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    backgroundColor: Colors.White,
    boxShadow: '0px 2px 10px rgba(0, 0, 0, 0.18)',
  },
});
