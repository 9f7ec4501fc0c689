import type { StyleProp, ViewStyle } from 'react-native';
import type { TicketIssueOption } from '@/api/models/support';
import { SelectorCell } from '@/components/cells/SelectorCell';

interface IssueOptionSelectorCellProps {
  value?: TicketIssueOption;
  style?: StyleProp<ViewStyle>;
  loading?: boolean;
  onPress: (value?: TicketIssueOption) => void;
}

export const IssueOptionSelectorCell = ({ value, style, loading, onPress }: IssueOptionSelectorCellProps) => (
  <SelectorCell
    value={value?.name}
    placeholder="What can we help you with? (*)"
    style={style}
    loading={loading}
    readonly={loading}
    onPress={() => onPress(value)}
  />
);
