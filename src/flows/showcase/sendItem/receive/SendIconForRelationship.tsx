import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import { Shadow1Style } from '@/components/look/Shadow1Style';

export const SendIconForRelationship = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const [id, paint] = useUniqueSvgElementId();
  return (
    <View style={[styles.badge, style]}>
      <Svg width={28} height={28} viewBox="0 0 28 28" fill="none">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="28" y2="28" gradientUnits="userSpaceOnUse">
            <Stop offset="0%" stopColor="#A287F4" />
            <Stop offset="100%" stopColor="#FCA6E9" />
          </LinearGradient>
        </Defs>
        <Path
          d="M5 14h17M15.5 7.5 22 14l-6.5 6.5"
          stroke={paint}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: { padding: 8, borderRadius: 22, backgroundColor: 'white', ...Shadow1Style },
});
