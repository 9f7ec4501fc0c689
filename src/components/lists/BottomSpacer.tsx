import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Lets the last row scroll clear of the bottom edge of the screen. */
export const BottomSpacer = ({ size = 0 }: { size?: number }) => (
  <View style={{ height: useSafeAreaInsets().bottom + size }} />
);
