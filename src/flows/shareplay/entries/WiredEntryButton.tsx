import type { StyleProp, ViewStyle } from 'react-native';
import { useKesNavigation } from '@/components/navigation/useKesNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import EntryButton from './EntryButton';
import { useJoinHandedOverSessions } from './useJoinHandedOverSessions';

const WiredEntryButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const navigation = useKesNavigation();
  useJoinHandedOverSessions();
  const open = () => {
    navigation.push('shareplay');
    AnalyticEvents.default.sharePlayButtonPress();
  };
  return <EntryButton style={style} onPress={open} />;
};
export default WiredEntryButton;
