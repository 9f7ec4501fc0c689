import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { kColors } from './kColors';

const [first, second, last] = kColors;

/** Text with a gradient from yellow to pink. */
export const GradientLabel = (label: TypographyProps) => (
  <MaskedView maskElement={<Typography.Label {...label} />}>
    <LinearGradient
      colors={[first[0], second[0], last[0]]}
      locations={[first[1], second[1], last[1]]}
      start={{ x: 0.45, y: 0 }}
      end={{ x: 0.55, y: 1 }}
    >
      <Typography.Label {...label} opacity={0} />
    </LinearGradient>
  </MaskedView>
);
