import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SectionHeader } from '@/flows/search/cells/SectionHeader';
import { WiredWatchList } from './WiredWatchList';

export const ShowSearchListHeader = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <WiredWatchList />
    <SectionHeader title="SHOWS" />
  </View>
);
