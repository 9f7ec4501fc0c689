import type { ScrollViewProps } from 'react-native';
import { PanelScrollView } from './PanelScrollView';

const scrollProps = {
  renderScrollComponent: (props: ScrollViewProps) => <PanelScrollView {...props} />,
};

/** For a list in a sheet, so that one finger can scroll the list and drag the sheet. */
export const useBottomSheetScrollProps = () => scrollProps;
