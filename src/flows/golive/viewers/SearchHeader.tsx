import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { BehaviorSubject } from 'rxjs';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { SearchBar } from '@/components/search/SearchBar';
import { BottomSheetContext } from '@/components/sheets/BottomSheetContext';
import { SheetDragContext } from '@/components/sheets/SheetDragContext';

const RESTING = 1;
const RAISED = 2;

/** The search box of a viewer picker. While it has the focus, the sheet is raised to make room for the keyboard. */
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
      // A closing sheet blurs the field too, and must not be raised again by that.
      onBlur={() => isOpen && sheet?.snapTo(RESTING)}
      style={styles.box}
    />
  );
};

const styles = StyleSheet.create({ box: { marginHorizontal: 15, marginTop: 8 } });
