import type { StyleProp, ViewStyle } from 'react-native';
import { WebFooter } from '@/appComponents/footer/WebFooter';

export const DiscoveryPageFooter = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <WebFooter style={[{ marginTop: 32 }, style]} />
);
