import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

const bell = 'M70 24c-21 0-34 15-34 36v19c0 8-4 13-9 18h86c-5-5-9-10-9-18V60c0-21-13-36-34-36Z';

/** A bell that rings. */
export const RequestNotificationPicture = (size: { width: number; height: number }) => (
  <Svg {...size} viewBox="0 0 140 133">
    <Ellipse cx={70} cy={126} rx={34} ry={4} fill="#000" opacity={0.08} />
    <Circle cx={70} cy={63} r={56} fill="#F0EBFF" />
    <G stroke="#7B4BF6" strokeWidth={4} strokeLinecap="round" fill="none">
      <Path d="M22 44c2-9 7-17 14-22M10 42c2-13 9-25 19-33" />
      <Path d="M118 44c-2-9-7-17-14-22M130 42c-2-13-9-25-19-33" />
    </G>
    <G transform="rotate(8 70 60)">
      <Circle cx={70} cy={102} r={11} fill="#4B21B8" />
      <Circle cx={70} cy={22} r={6} fill="#4B21B8" />
      <Path d={bell} fill="#7B4BF6" />
      <Path d="M48 78V61c0-12 5-21 14-25" stroke="#fff" strokeWidth={5} strokeLinecap="round" opacity={0.5} />
    </G>
    <Circle cx={101} cy={36} r={13} fill="#CCFF00" />
    <Path d="M101 29v14M96 32l5-3" stroke="#16181D" strokeWidth={3} strokeLinecap="round" fill="none" />
  </Svg>
);
