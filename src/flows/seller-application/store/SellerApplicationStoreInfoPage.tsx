import type { ComponentType } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import { CheckedFillIcon, UncheckedIcon } from '@/components/icons/checkIcons';
import type { IconProps } from '@/components/icons/useSvgProps';
import { useAdaptiveContainerWidth } from '@/components/layout/useAdaptiveContainerWidth';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { useSellerApplicationPage } from '@/flows/seller-application/account/useSellerApplicationPage';
import {
  kProductSourceBoth,
  kProductSourceKvrCatalog,
} from '@/flows/seller-application/form/sellerApplicationFields';
import { SellerApplicationPageContainer } from '@/flows/seller-application/frame/SellerApplicationPageContainer';
import { useSellerApplicationStyles } from '@/flows/seller-application/frame/useSellerApplicationStyles';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { BottomActionFooter } from './BottomActionFooter';
import { ProductSourcePicture } from './ProductSourcePicture';
import { CurrencyIcon, PackageIcon, TruckIcon } from './productInfoIcons';
import { SellerCodeInput } from './SellerCodeInput';

const ProductInfoRow = ({ icon: Icon, text }: { icon: ComponentType<IconProps>; text: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: rpx(10), marginTop: rpx(10) }}>
      <Icon size={rpx(20)} />
      <Typography.Text semiBold size={rpx(12)} color="#fff" style={{ flex: 1 }}>
        {text}
      </Typography.Text>
    </View>
  );
};

interface TouchCheckBoxProps {
  checked: boolean;
  label: string;
  onPress: () => void;
}

const TouchCheckBox = ({ checked, label, onPress }: TouchCheckBoxProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={checked}
      onPress={onPress}
      style={{ flexDirection: 'row', alignItems: 'center', gap: rpx(8), marginTop: rpx(12) }}
    >
      {checked ? <CheckedFillIcon size={rpx(19)} /> : <UncheckedIcon size={rpx(19)} fill="#ffffff80" />}
      <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(18)} color="#fff" style={{ flex: 1 }}>
        {label}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const StoreInfo = () => {
  const { rpx } = useResponsiveContext();
  const width = useAdaptiveContainerWidth();
  const styles = useSellerApplicationStyles();
  const { form } = useSellerApplicationContext();
  const { productSource } = form.value;
  const heading = [styles.fieldLabel, { marginTop: rpx(24) }];
  useSellerApplicationPage();
  return (
    <SellerApplicationPageContainer
      step="storeInfo"
      renderBottomActionContents={() => <BottomActionFooter />}
    >
      <Text style={styles.fieldLabel}>Choose Your Store URL:</Text>
      <SellerCodeInput />
      <Text style={heading}>Find Products and Start Selling In Minutes!</Text>
      <Typography.Text size={rpx(12)} lineHeight={rpx(18)} color="#ccc" mt={rpx(6)}>
        As a seller you will automatically gain access to our exclusive Zezozoredaz catalog of thousands of
        products ready to sell today.{' '}
      </Typography.Text>
      <ProductInfoRow icon={CurrencyIcon} text="Best in class margins" />
      <ProductInfoRow icon={TruckIcon} text="Packed and shipped by our suppliers" />
      <ProductInfoRow icon={PackageIcon} text="Hassle free returns handed by our suppliers" />
      <View style={{ marginTop: rpx(20), marginHorizontal: -rpx(20) }}>
        <ProductSourcePicture width={width} />
      </View>
      <Text style={heading}>Which Kind of Products Do You Want to Sell?</Text>
      <Typography.Text italic size={rpx(10)} lineHeight={rpx(16)} color="#ccc" mt={rpx(4)}>
        Note: You must be a registered business to sell your own products
      </Typography.Text>
      <TouchCheckBox
        label="Products from Zezozoredaz catalog only (Creator Account)"
        checked={productSource === kProductSourceKvrCatalog}
        onPress={() => form.update.productSource(kProductSourceKvrCatalog)}
      />
      <TouchCheckBox
        label="I also want to sell my own products (Business Account)"
        checked={productSource === kProductSourceBoth}
        onPress={() => form.update.productSource(kProductSourceBoth)}
      />
    </SellerApplicationPageContainer>
  );
};

export const SellerApplicationStoreInfoPage = wrapNavigatorScreen(StoreInfo, { headerShown: false });
