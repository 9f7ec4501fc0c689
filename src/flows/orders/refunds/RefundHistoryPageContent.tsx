import { format } from 'date-fns/format';
import { StyleSheet } from 'react-native';
import type { OrderRefundRecord } from '@/api/models/orders';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import {
  ListViewContainer,
  ListViewLinkItem,
  ListViewList,
  ListViewText,
  ListViewTitle,
} from '@/flows/orders/listView/ListView';
import { dateOfRefund } from './RefundDetailRecord';

interface RefundHistoryPageContentProps {
  refunds: OrderRefundRecord[];
  onPressRefundRecord: (record: OrderRefundRecord) => void;
}

export const RefundHistoryPageContent = ({ refunds, onPressRefundRecord }: RefundHistoryPageContentProps) => (
  <ListViewContainer>
    <ListViewTitle titleText={`(${refunds.length}) Records`} />
    <ListViewList>
      {refunds.map((record) => {
        const { id, detail } = record.refund;
        const date = dateOfRefund(record.refund);
        return (
          <ListViewLinkItem
            key={id}
            contentContainerStyle={styles.row}
            onPress={() => onPressRefundRecord(record)}
          >
            <ListViewText color="#4a4a4a" style={styles.date}>
              {date && format(date, 'MM/dd/yy - p')}
            </ListViewText>
            <ListViewText>{`-${priceFormatter.format(detail.subtotal)}`}</ListViewText>
          </ListViewLinkItem>
        );
      })}
    </ListViewList>
  </ListViewContainer>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  date: { flex: 1 },
});
