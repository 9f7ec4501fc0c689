import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';

/** A small spinner for a part of a page. */
export const LoadingIndicator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Center style={[{ flex: 1 }, style]}>
    <ActivityIndicator color={useIsDarkMode() ? 'white' : 'gray'} />
  </Center>
);
