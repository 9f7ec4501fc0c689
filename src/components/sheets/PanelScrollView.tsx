import { useContext } from 'react';
import { ScrollView } from 'react-native';
import { ScrollViewInSheet, type ScrollViewInSheetProps } from './ScrollViewInSheet';
import { SheetDragContext } from './SheetDragContext';

/** A page's scrolling content. In a sheet it ends with the visible part, and at its start it pulls the sheet down. */
export const PanelScrollView = ({ style, ...props }: ScrollViewInSheetProps) => {
  const sheet = useContext(SheetDragContext);
  if (!sheet || props.horizontal) return <ScrollView {...props} style={style} />;
  return <ScrollViewInSheet {...props} style={[style, { marginBottom: sheet.hiddenHeight }]} />;
};
