import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { BackIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import type { ProductSort } from '@/flows/shop/GlobalShoppingContext';
import { kProductSearchSortOptions } from './kProductSearchSortOptions';
import { OptionList } from './OptionList';

const Header = () => {
  const { rpx } = useResponsiveContext();
  const disc = { width: rpx(24), height: rpx(24), borderRadius: rpx(12) };
  return (
    <View style={[styles.header, { height: rpx(50) }]}>
      <Typography.Text role="heading" semiBold size={rpx(14)} color="#fff">
        Sort Products
      </Typography.Text>
      <BackButton style={[styles.back, { left: rpx(7) }]}>
        <View style={[styles.disc, disc]}>
          <BackIcon size={rpx(16)} fill="#000" />
        </View>
      </BackButton>
    </View>
  );
};

interface ShopSearchSettingsProps {
  sortInfo?: ProductSort | null;
  onConfirm?: (sort: ProductSort | null) => void;
}

/** The sheet for the sort order of the shop's products, which changes only with "Apply". */
const ShopSearchSettingsPageContent = ({ sortInfo = null, onConfirm }: ShopSearchSettingsProps) => {
  const { rpx } = useResponsiveContext();
  const [marked, setMarked] = useState(sortInfo);
  const close = useSafeNavBack();
  const apply = () => {
    onConfirm?.(marked);
    close();
  };
  return (
    <View style={styles.page}>
      <Header />
      <PanelScrollView style={styles.page}>
        <OptionList options={kProductSearchSortOptions} value={marked} onChange={setMarked} />
      </PanelScrollView>
      <PanelBottomView>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={apply}
          style={[styles.apply, { height: rpx(50), borderRadius: rpx(25), marginHorizontal: rpx(10) }]}
        >
          <Typography.Text bold size={rpx(16)} color="#f3f3f4">
            Apply
          </Typography.Text>
        </TouchableOpacity>
      </PanelBottomView>
    </View>
  );
};
export default ShopSearchSettingsPageContent;

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#191919' },
  back: { position: 'absolute' },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  apply: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.Lime,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
