import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { Colors } from '@/components/look/Colors';

/** A ticket with an exclamation mark. */
export const WarningPicture = drawIcon({
  grid: [214, 161],
  size: [214, 161],
  shapes: () => (
    <>
      <Path
        d="M22 92C10 52 42 14 92 12s102 20 108 66-34 74-88 74-78-22-90-60Z"
        fill={Colors.Purple}
        opacity={0.08}
      />
      <Path
        d="M48 50a8 8 0 0 1 8-8h102a8 8 0 0 1 8 8v18a13 13 0 0 0 0 26v18a8 8 0 0 1-8 8H56a8 8 0 0 1-8-8V94a13 13 0 0 0 0-26Z"
        fill="white"
        stroke={Colors.Purple}
        strokeWidth={3}
      />
      <Path d="M84 44v74" stroke={Colors.LightPurple} strokeWidth={3} strokeDasharray="5 7" />
      <Path d="M124 60v26" stroke={Colors.Purple} strokeWidth={8} strokeLinecap="round" />
      <Path d="M124 102v.1" stroke={Colors.Purple} strokeWidth={9} strokeLinecap="round" />
      <Path
        d="M176 24l4 9 9 4-9 4-4 9-4-9-9-4 9-4ZM30 118l3 6 6 3-6 3-3 6-3-6-6-3 6-3Z"
        fill={Colors.Lime}
        stroke={Colors.Purple}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
    </>
  ),
});
