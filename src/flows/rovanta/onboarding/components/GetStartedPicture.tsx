import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';

const INK = '#1D1433';
const FAINT = '#DDD3FB';

/** A post, a comment on it, and the direct message with a link that replies to the comment. */
export const GetStartedPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 320 320" fill="none">
    <Circle cx={160} cy={160} r={136} fill="#C9B8FF" />
    <G transform="rotate(-6 112 140)">
      <Rect x={36} y={34} width={152} height={206} rx={18} fill="#fff" />
      <Circle cx={58} cy={56} r={10} fill={Colors.Magenta} />
      <Rect x={75} y={52} width={58} height={8} rx={4} fill={FAINT} />
      <Rect x={48} y={74} width={128} height={120} rx={10} fill={Colors.Lime} />
      <Path d="M76 112l22-14c7 11 21 11 28 0l22 14-12 22-9-5v47H97v-47l-9 5Z" fill={Colors.Purple} />
      <Path d="M60 211c-4-8-15-3-11 5 2 4 7 7 11 10 4-3 9-6 11-10 4-8-7-13-11-5Z" fill="#FC344D" />
      <Rect x={80} y={212} width={76} height={8} rx={4} fill={FAINT} />
    </G>
    <Path d="M192 56h78a20 20 0 0 1 0 40h-74l-16 13 3-15a20 20 0 0 1 9-38Z" fill={INK} />
    <Circle cx={196} cy={76} r={10} fill="#FFD9BD" />
    <Rect x={214} y={71} width={58} height={10} rx={5} fill={Colors.Lime} />
    <Path
      d="M262 106c10 10 10 24 2 34m-1-11 1 11 11-2"
      stroke={INK}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <G transform="rotate(5 222 220)">
      <Rect x={158} y={154} width={128} height={134} rx={18} fill={Colors.Purple} />
      <Rect x={168} y={164} width={108} height={62} rx={10} fill="#fff" />
      <Path d="M203 181l12-8c4 6 10 6 14 0l12 8-6 12-5-3v27h-16v-27l-5 3Z" fill={Colors.Purple} />
      <Rect x={168} y={235} width={72} height={7} rx={3.5} fill={FAINT} />
      <Rect x={168} y={252} width={108} height={26} rx={13} fill={Colors.Lime} />
      <Rect x={198} y={262} width={48} height={6} rx={3} fill={INK} />
    </G>
    <Path
      d="M78 262l3.5 10.5 10.5 3.5-10.5 3.5-3.5 10.5-3.5-10.5-10.5-3.5 10.5-3.5ZM226 18l2.5 7.5 7.5 2.5-7.5 2.5-2.5 7.5-2.5-7.5-7.5-2.5 7.5-2.5Z"
      fill="#fff"
    />
  </Svg>
);
