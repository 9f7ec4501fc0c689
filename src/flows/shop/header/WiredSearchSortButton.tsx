import type { StyleProp, ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { ProductSort } from '@/flows/shop/GlobalShoppingContext';

export interface SortProps {
  sortInfo: ProductSort | null;
  onSortInfoChange: (sort: ProductSort | null) => void;
}

/** Opens the sheet in which the buyer chooses the sort order. */
export const WiredSearchSortButton = ({
  sortInfo,
  onSortInfoChange,
  style,
}: SortProps & { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const { navigate } = useAppModalNavigation();
  const openSheet = () =>
    navigate('_appBottomSheet', {
      userInterfaceStyle: 'dark',
      initialScreen: '_shopSearchSettings',
      initialParams: { sortInfo, onConfirm: onSortInfoChange },
      cardStyle: { backgroundColor: '#191919' },
      modalWrapperProps: { height: rpx(420) },
    });
  return (
    <Center.Touchable accessibilityRole="button" hitSlop={10} onPress={openSheet} style={style}>
      <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(18)} color={Colors.Lime}>
        Sort
      </Typography.Text>
    </Center.Touchable>
  );
};
