import { useContext } from 'react';
import { ScrollView } from 'react-native';
import { ScrollViewInSheet, type ScrollViewInSheetProps } from './ScrollViewInSheet';
import { SheetDragContext } from './SheetDragContext';

/**
 * A page's scrolling content. In a sheet, it ends where the sheet's visible part ends, and dragging it down from its
 * start moves the sheet.
 */
export const PanelScrollView = ({ style, ...props }: ScrollViewInSheetProps) => {
  const sheet = useContext(SheetDragContext);
  if (!sheet || props.horizontal) return <ScrollView {...props} style={style} />;
  return <ScrollViewInSheet {...props} style={[style, { marginBottom: sheet.hiddenHeight }]} />;
};
