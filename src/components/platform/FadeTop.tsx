import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type ViewProps } from 'react-native';

const mask = (
  <LinearGradient colors={['transparent', 'black']} locations={[0, 0.2]} style={StyleSheet.absoluteFill} />
);

/** Fades its content out towards the top. */
export const FadeTop = ({ style, children }: ViewProps) => (
  <MaskedView style={style} maskElement={mask}>
    {children}
  </MaskedView>
);
