import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableLink } from '@/components/buttons/TouchableLink';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { formatOpenBoxCloseTimeDuration } from '@/domain/listing/formatOpenBoxCloseTimeDuration';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';

/** How the buyer gets, or has got, free shipping from a brand partner. */
export const openBoxNote = (box: OpenBoxInfo | undefined) => {
  if (box?.type !== 'dropship' || box.status === 'unavailable') return undefined;
  const missing = box.status === 'available' ? box.freeShippingDiff : 0;
  if (missing === undefined || missing < 0) return undefined;
  const more = `Place more orders from this brand partner${formatOpenBoxCloseTimeDuration(box.closeTime, '')}`;
  if (missing === 0)
    return { title: "You're qualified for free shipping. ", details: [`${more} to enjoy free shipping`] };
  const threshold = priceFormatter.format(box.freeShippingThreshold);
  return {
    title: `You're ${priceFormatter.format(missing)} away from free shipping. `,
    details: [
      more,
      `Once your total order amount is over ${threshold}, your paid shipping cost will be refunded`,
    ],
  };
};

interface OpenBoxInfoProps {
  openBoxInfo: OpenBoxInfo | undefined;
  style?: StyleProp<ViewStyle>;
}

export const KvrSourcedProductOpenBoxInfo = ({ openBoxInfo, style }: OpenBoxInfoProps) => {
  const { rpx } = useResponsiveContext();
  const [isOpen, setIsOpen] = useState(false);
  const note = openBoxNote(openBoxInfo);
  if (!note) return null;
  const { title, details } = note;
  return (
    <View style={[styles.box, { padding: rpx(14), borderRadius: rpx(10), gap: rpx(6) }, style]}>
      <View style={styles.row}>
        <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(18)}>
          {title}
        </Typography.Text>
        <TouchableLink
          text={isOpen ? 'Hide' : 'See how'}
          textDecorationLine="underline"
          textStyle={{ fontSize: rpx(12), lineHeight: rpx(18) }}
          onPress={() => setIsOpen(!isOpen)}
        />
      </View>
      {isOpen &&
        details.map((detail) => (
          <Typography.Text key={detail} size={rpx(12)} lineHeight={rpx(18)} color={Colors.Gray2}>
            {details.length > 1 ? `• ${detail}` : detail}
          </Typography.Text>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.White },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
});
