import { Circle, G, Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';

/** A ribbon of honour for the first purchase from a store. */
export const FirstPurchasePicture = drawIcon({
  grid: [100, 100],
  size: [100, 100],
  shapes: () => (
    <>
      <Path d="M33 56 22 94l15-7 10 12 9-37Z" fill="#5b0fc4" />
      <Path d="M67 56l11 38-15-7-10 12-9-37Z" fill="#7817ff" />
      <Circle cx={50} cy={38} r={34} fill="#ffb82e" />
      <Circle cx={50} cy={38} r={26} fill="#fff3d1" />
      <Path
        d="M43 30l10-8v32"
        stroke="#7817ff"
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});

/** An empty shelf, for a product that is sold out. */
export const SoldOutPicture = drawIcon({
  grid: [140, 110],
  size: [140, 110],
  shapes: () => (
    <>
      <Rect x={12} y={86} width={116} height={8} rx={4} fill="#d9dbe0" />
      <Path d="M28 94v10M112 94v10" stroke="#d9dbe0" strokeWidth={8} strokeLinecap="round" />
      <Path d="M40 38h60l6 48H34Z" fill="#f0e8ff" />
      <Path d="M56 44V30a14 14 0 0 1 28 0v14" stroke="#7817ff" strokeWidth={5} strokeLinecap="round" />
      <G transform="rotate(-8 70 64)">
        <Rect x={38} y={54} width={64} height={20} rx={5} fill="#7817ff" />
        <Path d="M48 64h44" stroke="#fff" strokeWidth={4} strokeLinecap="round" strokeDasharray="9 8" />
      </G>
    </>
  ),
});

/** A party popper. Drawn here, because not every browser has the emoji. */
export const CelebrationPicture = drawIcon({
  grid: [100, 100],
  size: [100, 100],
  shapes: () => (
    <>
      <Path d="M10 92 32 38l30 30Z" fill="#ffb82e" />
      <Path d="M17.5 73.5l9-22 22 23-14 7Z" fill="#7817ff" />
      <Path d="M32 38c6-6 14-2 22 6s12 18 8 24-14 2-22-6-14-18-8-24Z" fill="#e89a0c" />
      <Path d="M46 46c-4-12 8-16 4-30" stroke="#7817ff" strokeWidth={5} strokeLinecap="round" />
      <Path d="M56 54c12 4 16-8 32-3" stroke="#ff5c8a" strokeWidth={5} strokeLinecap="round" />
      <Path d="M54 46c8-6 6-14 16-18" stroke="#18b58f" strokeWidth={5} strokeLinecap="round" />
      <Circle cx={30} cy={18} r={4} fill="#ff5c8a" />
      <Circle cx={68} cy={12} r={4} fill="#ffb82e" />
      <Circle cx={84} cy={70} r={4} fill="#7817ff" />
      <Rect x={80} y={24} width={9} height={9} rx={2} fill="#7817ff" transform="rotate(25 84 28)" />
      <Rect x={68} y={80} width={8} height={8} rx={2} fill="#18b58f" transform="rotate(-20 72 84)" />
    </>
  ),
});

/** Two shopping bags. Drawn here, because not every browser has the emoji. */
export const ShoppingBagsPicture = drawIcon({
  grid: [100, 100],
  size: [100, 100],
  shapes: () => (
    <>
      <Path d="M12 28h46l4 56H8Z" fill="#7817ff" />
      <Path d="M24 38V22a11 11 0 0 1 22 0v16" stroke="#c9a8ff" strokeWidth={4} strokeLinecap="round" />
      <Path d="M46 48h42l4 46H42Z" fill="#ffb82e" />
      <Path d="M57 58V44a10 10 0 0 1 20 0v14" stroke="#5b0fc4" strokeWidth={4} strokeLinecap="round" />
    </>
  ),
});
