import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { usePurchaseResultScale } from '@/flows/purchase/result/usePurchaseResultScale';
import { GiftIcon, MegaphoneIcon, TruckIcon } from './perkIcons';

const JoinKvrRow = ({ icon, text }: { icon: ReactNode; text: string }) => {
  const { rpx } = useResponsiveContext();
  const scale = usePurchaseResultScale();
  const textScale = Math.max(scale, 0.75);
  return (
    <View style={[styles.row, { gap: rpx(14) * scale }]}>
      {icon}
      <Typography.Text
        medium={scale < 1}
        semiBold={scale >= 1}
        size={rpx(14) * textScale}
        lineHeight={rpx(21) * textScale}
        color={Colors.Black}
        style={styles.words}
      >
        {text}
      </Typography.Text>
    </View>
  );
};

/** Shows guests the advantages of an account. */
export const JoinKvrInfo = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { rpx } = useResponsiveContext();
  const scale = usePurchaseResultScale();
  const size = rpx(32) * scale;
  return (
    <View
      onLayout={onLayout}
      style={[
        styles.band,
        { gap: rpx(12) * scale, paddingVertical: rpx(16) * scale, paddingHorizontal: rpx(24) },
      ]}
    >
      <Typography.Text
        bold
        align="center"
        size={rpx(20) * scale}
        lineHeight={rpx(28) * scale}
        color={Colors.Black}
      >
        {'Join Zezozoredaz with 1-click\nand get all the perks!'}
      </Typography.Text>
      <JoinKvrRow
        icon={<MegaphoneIcon size={size} />}
        text={'Get notifications when your favorite sellers drop products.\u00A0'}
      />
      <JoinKvrRow icon={<GiftIcon size={size} />} text="Get exclusive discounts on Zezozoredaz" />
      <JoinKvrRow icon={<TruckIcon size={size} />} text="Save on shipping with Open Box" />
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.Gray6,
    backgroundColor: '#faf8ff',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
});
