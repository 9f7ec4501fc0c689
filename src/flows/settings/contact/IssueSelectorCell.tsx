import type { StyleProp, ViewStyle } from 'react-native';
import { SelectorCell } from '@/components/cells/SelectorCell';
import type { CustomerIssue } from '@/domain/support/PredefinedGeneralCustomerIssues';

interface IssueSelectorCellProps {
  value?: CustomerIssue;
  style?: StyleProp<ViewStyle>;
  onPress: (value?: CustomerIssue) => void;
}

export const IssueSelectorCell = ({ value, style, onPress }: IssueSelectorCellProps) => (
  <SelectorCell
    value={value?.title}
    placeholder="Select your issues"
    style={style}
    onPress={() => onPress(value)}
  />
);
