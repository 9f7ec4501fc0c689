import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '@/components/buttons/LinkButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { PickupAddressDetailParams } from '@/flows/purchase/info/infoParams';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { InfoCircleIcon } from './icons';

export const PickupDetailsLink = (params: PickupAddressDetailParams) => {
  const navigation = usePurchaseNavigation();
  return (
    <LinkButton
      title="See Details"
      hitSlop={8}
      textStyle={{ color: Colors.Black }}
      style={styles.link}
      onPress={() => navigation.push('_pickupAddressDetail', params)}
    />
  );
};

/** Shown above a purchase that can't be shipped. */
export const PickupOnlyBanner = ({ children }: { children?: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.banner, { gap: rpx(8), padding: rpx(12), borderRadius: rpx(10) }]}>
      <InfoCircleIcon size={rpx(16)} fill={Colors.Purple} />
      <Typography.Text
        semiBold
        size={rpx(12)}
        lineHeight={rpx(18)}
        numberOfLines={1}
        color={Colors.Black}
        style={styles.words}
      >
        This item is for pickup only!
      </Typography.Text>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  banner: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.ThroughPurple },
  words: { flex: 1 },
});
