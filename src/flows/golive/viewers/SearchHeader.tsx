import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { BehaviorSubject } from 'rxjs';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { SearchBar } from '@/components/search/SearchBar';
import { BottomSheetContext } from '@/components/sheets/BottomSheetContext';
import { SheetDragContext } from '@/components/sheets/SheetDragContext';

const RESTING = 1;
const RAISED = 2;

/** The search box of a viewer picker. The sheet around it makes room for the keyboard. */
export const SearchHeader = ({ text }: { text: BehaviorSubject<string> }) => {
  const sheet = useContext(BottomSheetContext);
  const isOpen = useContext(SheetDragContext)?.isOpen;
  useSetIQKeyboardManager(false);
  return (
    <SearchBar
      allowClear
      text={text}
      placeholder="Search"
      onFocus={() => sheet?.snapTo(RAISED)}
      // A closing sheet takes the focus away as well, and must not come back for that.
      onBlur={() => isOpen && sheet?.snapTo(RESTING)}
      style={styles.box}
    />
  );
};

const styles = StyleSheet.create({ box: { marginHorizontal: 15, marginTop: 8 } });
