/*
 * Shows the chosen US state in a form cell and opens the state list when pressed. The current code
 * and the change callback travel to the list as route parameters, so the choice comes back through
 * `onChange`. A caller that passes `onCellPress` takes over the press.
 */
import type { Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { SelectorCell } from '@/components/cells/SelectorCell';
import { formatUSState } from '@/domain/address/usStates';
import type { OnPageViewed } from './AddressParamList';
import { useAddressNavigation } from './useAddressNavigation';

interface StateSelectCellProps {
  ref?: Ref<View>;
  value?: string;
  onChange?: (code: string) => void;
  placeholder?: string;
  readonly?: boolean;
  /**
   * Has the same effect as `readonly`: the cell gets one flag for both.
   */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called instead of opening the state list. */
  onCellPress?: (code: string | undefined) => void;
  onStateListPageViewed?: OnPageViewed;
}

export const StateSelectCell = ({
  ref,
  value,
  onChange,
  placeholder = 'Select a State',
  readonly,
  disabled,
  style,
  onCellPress,
  onStateListPageViewed,
}: StateSelectCellProps) => {
  const navigation = useAddressNavigation();
  // With `pop`, the stack goes back to a state list it already contains instead of adding a second
  // one.
  const openList = () =>
    navigation.navigate(
      '_state_select',
      {
        state: value,
        onSelectState: onChange,
        onPageViewed: onStateListPageViewed,
      },
      { pop: true },
    );
  return (
    <SelectorCell
      ref={ref}
      value={value && formatUSState(value)}
      placeholder={placeholder}
      readonly={readonly || disabled}
      onPress={() => (onCellPress ? onCellPress(value) : openList())}
      style={style}
    />
  );
};
