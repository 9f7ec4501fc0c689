import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Space below the last row of a list, so that nothing at the bottom edge of the screen covers that row. */
export const BottomSpacer = ({ size = 0 }: { size?: number }) => (
  <View style={{ height: useSafeAreaInsets().bottom + size }} />
);
