import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import type { ScrollViewMaskProps } from './ScrollViewMaskProps';

/** Fades out a scroll view at the edges beyond which there is more content. */
export const ScrollViewMask = ({
  leadingMask,
  trailingMask,
  orientation,
  location,
  style,
  children,
}: ScrollViewMaskProps) => (
  <MaskedView
    style={style}
    maskElement={
      <LinearGradient
        colors={[
          leadingMask ? 'transparent' : 'black',
          'black',
          'black',
          trailingMask ? 'transparent' : 'black',
        ]}
        locations={[0, location, 1 - location, 1]}
        start={{ x: 0, y: 0 }}
        end={orientation === 'horizontal' ? { x: 1, y: 0 } : { x: 0, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
    }
  >
    {children}
  </MaskedView>
);
