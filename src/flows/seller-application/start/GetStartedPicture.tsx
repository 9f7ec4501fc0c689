import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A phone that shows a live show, with products and hearts around it. Fills its container. */
export const GetStartedPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 320 320" fill="none" style={StyleSheet.absoluteFill}>
    <Circle cx={160} cy={164} r={128} fill="#b4e600" />
    <Circle cx={160} cy={164} r={98} fill="#a2d100" />
    <G transform="rotate(-8 78 190)">
      <Rect x={28} y={144} width={84} height={92} rx={14} fill="#fff" />
      <Path d="M50 176l12-8c4 6 12 6 16 0l12 8-7 12-5-3v27H62v-27l-5 3Z" fill="#63f" />
    </G>
    <G transform="rotate(9 244 206)">
      <Rect x={206} y={164} width={84} height={92} rx={14} fill="#fff" />
      <Path d="M228 196h40l4 40h-48Z" fill="#111" />
      <Path d="M238 202v-8a10 10 0 0 1 20 0v8" stroke="#63f" strokeWidth={5} strokeLinecap="round" />
    </G>
    <Rect x={98} y={44} width={124} height={240} rx={24} fill="#111" />
    <Rect x={106} y={52} width={108} height={224} rx={17} fill="#63f" />
    <Circle cx={160} cy={142} r={27} fill="#ffd9bd" />
    <Path
      d="M131 142c-4-26 12-42 30-42s34 14 28 44c-7-6-9-14-10-21-14 9-32 9-41 3-1 6-3 12-7 16Z"
      fill="#2a1746"
    />
    <Path d="M112 232c2-36 20-54 48-54s46 18 48 54Z" fill="#cf0" />
    <Path d="M150 150c5 6 15 6 20 0" stroke="#2a1746" strokeWidth={3.5} strokeLinecap="round" />
    <Rect x={116} y={64} width={42} height={18} rx={9} fill="#fc344d" />
    <Circle cx={127} cy={73} r={3.5} fill="#fff" />
    <Rect x={134} y={70.5} width={17} height={5} rx={2.5} fill="#fff" />
    <G fill="#fff" opacity={0.6}>
      <Rect x={116} y={243} width={62} height={5} rx={2.5} />
      <Rect x={116} y={256} width={40} height={5} rx={2.5} />
    </G>
    <Path d="M250 106c-9-17-33-6-24 12 5 9 16 15 24 21 8-6 19-12 24-21 9-18-15-29-24-12Z" fill="#fc344d" />
    <Path d="M66 92c-6-11-22-4-16 8 3 6 11 10 16 14 5-4 13-8 16-14 6-12-10-19-16-8Z" fill="#63f" />
    <Path
      d="M268 52l3 9 9 3-9 3-3 9-3-9-9-3 9-3ZM44 252l2.5 7.5 7.5 2.5-7.5 2.5-2.5 7.5-2.5-7.5-7.5-2.5 7.5-2.5Z"
      fill="#111"
    />
  </Svg>
);
