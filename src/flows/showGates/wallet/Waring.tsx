import type { StyleProp, ViewStyle } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Notice } from '@/flows/showGates/Notice';

interface WaringProps {
  message?: string;
  style?: StyleProp<ViewStyle>;
}

export const Waring = ({ message = 'Could not connect to wallet', style }: WaringProps) => (
  <Notice message={message} color="#fa885f" iconColor={Colors.Red} background="#fef2e8" style={style} />
);

export const connectingNotice = [
  'We will not store your wallet information.',
  'Connecting your wallet will allow us to verify your nft ownership only for this show.',
].join('\n');
