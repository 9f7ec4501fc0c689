import { StyleSheet } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { formatTipDate } from '@/domain/dates/formatTipDate';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { TippingOrder } from '@/domain/tips/TippingOrder';

export const TipDate = ({ order }: { order: TippingOrder }) => (
  <Typography.Label color={Colors.Gray7}>{formatTipDate(order.createdAt.toDate())}</Typography.Label>
);

export const TipAmount = ({ dollars }: { dollars: number }) => (
  <Typography.Text semiBold>{priceFormatter.format(dollars)}</Typography.Text>
);

/** Styles of a white row, whose text fills the space between its picture and its amount. */
export const tipRow = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 15,
    backgroundColor: Colors.White,
  },
  words: { flex: 1 },
});
