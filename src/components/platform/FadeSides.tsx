import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type ViewProps } from 'react-native';

export interface FadeSidesProps extends Pick<ViewProps, 'style' | 'children'> {
  /** How much of the width fades, from 0 to 1. */
  left: number;
  right: number;
}

/** Fades its content out towards the left and right. */
export const FadeSides = ({ left, right, style, children }: FadeSidesProps) => (
  <MaskedView
    style={style}
    maskElement={
      <LinearGradient
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        colors={[left ? 'transparent' : 'black', 'black', 'black', 'transparent']}
        locations={[0, left, 1 - right, 1]}
        style={StyleSheet.absoluteFill}
      />
    }
  >
    {children}
  </MaskedView>
);
